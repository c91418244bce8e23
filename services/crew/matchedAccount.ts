import type { GemiadamiData } from '@/utils/documents/gemiadami';

/** Whom a company asks about before it opens an account for somebody. */
export type ContactItem = { email?: string; phone?: string };

/** "email-first" finds by address before number, "phone-first" the reverse. */
export type MatchOrder = 'phone-first' | 'email-first';

/** A seafarer's account that fits the contact data: no more of it than a crew record takes over. */
export type MatchedAccount = {
  uid: string;
  name?: string;
  position?: string;
  rank?: string;
  photoURL?: string;
  email?: string;
  phone?: string;
  matchedBy?: 'email' | 'phone';
  gemiadamiData?: Partial<Pick<GemiadamiData, 'walletInfo' | 'trainingCertificates'>>;
  documents?: Record<string, { expiryDate?: string | null; verificationStatus?: string }>;
};
