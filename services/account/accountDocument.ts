import type { User, UserInfo } from 'firebase/auth';
import type { AccountFields as ApplicationFields } from '@/services/applications/accountFields';
import type { AccountFields as CompanyFields } from '@/services/company/accountFields';
import type { AccountFields as DocumentFields } from '@/services/documents/accountFields';
import type { AccountFields as MessagingFields } from '@/services/messaging/accountFields';
import type { AccountFields as ProfileFields } from '@/services/profile/accountFields';
import { ADDRESS_CHECK_SINCE } from '@/utils/addressCheckSince';
import { contentOf } from '@/utils/contentOf';
import { isCompanyRole } from '@/utils/isCompanyRole';
import type { Role, AccountFields as SignInFields } from './accountFields';

/**
 * `users/{uid}`. Every subject describes the fields that it writes in its own `accountFields.ts`; one that none of them
 * names does not compile.
 */
export type AccountDocument = SignInFields &
  CompanyFields &
  ProfileFields &
  DocumentFields &
  ApplicationFields &
  MessagingFields;

/** The account document with what the sign-in service knows about its owner. */
export type Profile = AccountDocument & {
  uid: string;
  role: Role;
  providerData: UserInfo[];
};

/** Stands in for the signed-in user while the sign-in cannot be confirmed. */
export type OfflineUser = {
  uid: string;
  email?: string | null;
  photoURL?: string | null;
  isMockOfflineUser: true;
  getIdToken: () => Promise<string>;
  getIdTokenResult: () => Promise<Record<string, never>>;
};
export type SessionUser = User | OfflineUser;

/** The company an account acts for: an owner's own id, a staff member's `companyUid`. */
export function companyIdOf(account: { uid: string; role?: string; companyUid?: string } | null) {
  if (account?.role === 'company') return account.uid;
  return account?.role === 'sub-user' ? account.companyUid : undefined;
}

export const companyLogoOf = ({ photoURL, logo, logoURL }: AccountDocument) =>
  photoURL || logo || logoURL || '';

export function mergeProfile(user: User, document: AccountDocument): Profile {
  const role = document.role || 'candidate';
  return {
    ...document,
    uid: user.uid,
    email: document.email || user.email,
    // A company shows its logo or nothing, never the photo of whoever signed in.
    photoURL: document.photoURL || (isCompanyRole(role) ? '' : user.photoURL),
    role,
    providerData: user.providerData,
  };
}

const VOLATILE = new Set([
  'viewedJobs',
  'lastActiveAt',
  'sessionActive',
  'lastPlatform',
  'pushTokens',
  'pushToken',
  'providerData',
]);
/** Equal for two profiles that differ only in fields that change all the time and that no screen shows. */
export const comparisonForm = (profile: Profile) =>
  contentOf(Object.fromEntries(Object.entries(profile).filter(([field]) => !VOLATILE.has(field))));

export const createOfflineUser = ({ uid, email, photoURL }: Profile): OfflineUser => ({
  uid,
  email,
  photoURL,
  isMockOfflineUser: true,
  getIdToken: async () => '',
  getIdTokenResult: async () => ({}),
});

export function needsVerification(user: Pick<User, 'emailVerified' | 'metadata'>) {
  const createdAt = Date.parse(user.metadata.creationTime ?? '') || 0;
  return !user.emailVerified && createdAt >= Date.parse(ADDRESS_CHECK_SINCE);
}
