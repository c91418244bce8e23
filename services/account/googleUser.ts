import type { User } from 'firebase/auth';
import { isCompanyRole } from '@/utils/isCompanyRole';
import type { AccountDocument } from './accountDocument';

/** Someone whom Google knows and Keldo does not yet. */
export type GoogleProfile = {
  uid: string;
  email: string;
  firstName: string;
  lastName: string;
  photoURL: string;
};
export type GoogleRefusal = 'notLinked' | 'banned' | 'company';

const GOOGLE = 'google.com';

export function refusalOf(user: Pick<User, 'providerData'>, account: AccountDocument): GoogleRefusal | null {
  const providers = Array.isArray(account.providers) ? account.providers : [];
  const isLinked = providers.includes(GOOGLE) || user.providerData.some((p) => p.providerId === GOOGLE);
  if (!isLinked) return 'notLinked';
  if (account.status === 'banned') return 'banned';
  return isCompanyRole(account.role) ? 'company' : null;
}

/** What an older account document lacks: a photo, and an answer to the question about analytics. */
export function missingFields(user: Pick<User, 'photoURL'>, account: AccountDocument) {
  const missing: AccountDocument = {};
  if (user.photoURL && !account.photoURL && !isCompanyRole(account.role)) missing.photoURL = user.photoURL;
  if (!('analyticsConsent' in account)) {
    missing.analyticsConsent = false;
    missing.analyticsConsentAt = null;
  }
  return missing;
}

export function profileOf({
  uid,
  email,
  displayName,
  photoURL,
}: Pick<User, 'uid' | 'email' | 'displayName' | 'photoURL'>): GoogleProfile {
  const [firstName = '', ...others] = (displayName ?? '').trim().split(' ');
  return { uid, email: email ?? '', firstName, lastName: others.join(' '), photoURL: photoURL ?? '' };
}
