import { NOTICE_EDITION } from '@/utils/noticeEdition';
import { storedPhone } from '@/utils/text/phoneDigits';
import type { AccountDocument } from './accountDocument';

export type Consents = { allowsAnalytics: boolean };
export type SeafarerDetails = {
  firstName: string;
  lastName: string;
  /** As `phoneDigits` gives it. */
  phone: string;
  position: string;
};
export type Registration = Consents &
  (({ role: 'candidate' } & SeafarerDetails) | { role: 'company'; companyName: string });

type Owner = { uid: string; email: string };

function commonFields({ uid, email }: Owner, { allowsAnalytics }: Consents, now: string): AccountDocument {
  return {
    uid,
    email,
    createdAt: now,
    termsAcceptedAt: now,
    aydinlatmaSurumu: NOTICE_EDITION,
    analyticsConsent: allowsAnalytics,
    analyticsConsentAt: allowsAnalytics ? now : null,
  };
}

/** The first `users/{uid}` of an account that registered with e-mail and password. */
export function emailAccount(owner: Owner, registration: Registration, now: string): AccountDocument {
  const isCompany = registration.role === 'company';
  const common: AccountDocument = {
    ...commonFields(owner, registration, now),
    role: registration.role,
    isAuthorizedRepresentative: isCompany || null,
    isAuthorizedRepresentativeAt: isCompany ? now : null,
    providers: ['password'],
  };
  if (registration.role === 'company') return { ...common, companyName: registration.companyName };
  const { firstName, lastName, phone, position } = registration;
  return {
    ...common,
    name: `${firstName} ${lastName}`.trim(),
    firstName,
    lastName,
    phone: storedPhone(phone),
    position,
    availableForWork: true,
  };
}

/** The same for a seafarer who came with a Google account. */
export function googleAccount(
  owner: Owner & { photoURL: string },
  { firstName, lastName, phone, position, ...consents }: SeafarerDetails & Consents,
  now: string,
): AccountDocument {
  return {
    ...commonFields(owner, consents, now),
    role: 'candidate',
    name: `${firstName.trim()} ${lastName.trim()}`,
    firstName: firstName.trim(),
    lastName: lastName.trim(),
    phone: storedPhone(phone),
    position,
    photoURL: owner.photoURL,
    availableForWork: true,
    providers: ['google.com'],
  };
}
