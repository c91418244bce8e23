import type { StoredTime } from '@/utils/dates/readTime';

export type Role = 'candidate' | 'company' | 'sub-user';

/** Who somebody is, what was agreed to, and the last sign-in. */
export type AccountFields = {
  uid?: string;
  email?: string | null;
  /** Of a company: its logo. */
  photoURL?: string | null;
  role?: Role;
  /** "Chosen" opens the company area; seafarers have a status only when they are banned. */
  status?: 'Pending' | 'Revision' | 'Chosen' | 'banned';
  name?: string;
  firstName?: string;
  lastName?: string;
  /** Both of older accounts. */
  fullName?: string;
  displayName?: string;
  phone?: string;
  /** Language of the company side. */
  dil?: string;
  /** ISO text, but for staff, whom their company has registered. */
  createdAt?: string | StoredTime | null;
  providers?: string[];

  /** Consents; their times are ISO texts. */
  termsAcceptedAt?: string;
  aydinlatmaSurumu?: string;
  analyticsConsent?: boolean;
  analyticsConsentAt?: string | null;

  /** Sign-in state. */
  lastActiveAt?: StoredTime | null;
  sessionActive?: boolean;
  lastPlatform?: 'web' | 'masaustu';
  pushToken?: string;
  pushTokens?: string[];
  lastTokenUpdate?: StoredTime | null;

  reviewCompletedAt?: StoredTime | null;
  /** A note about a screen waits for Keldo's answer. */
  hasPendingFeedback?: boolean;
};
