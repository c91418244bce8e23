import { isDeepStrictEqual } from 'node:util';
import { onDocumentWritten } from 'firebase-functions/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import { auth, DATABASE, REGION } from '../shared/backend';

type Account = AccountDocument | undefined;

/** What the rules for files and the realtime tree need to know: they cannot read account documents. */
const claimsOf = (account: Account) => ({
  ...(account?.role === 'sub-user' && { companyUid: account.companyUid }),
  ...(account?.status === 'banned' && { banned: true }),
});

/** Carries role and ban from the account document to the sign-in record. */
export const updateSignInRecord = onDocumentWritten(
  { document: 'users/{uid}', database: DATABASE, region: REGION },
  async ({ params, data }) => {
    const [before, after]: Account[] = [data?.before.data(), data?.after.data()];
    const uid = params.uid;
    if (!after || isDeepStrictEqual(claimsOf(before), claimsOf(after))) return;
    try {
      // A company vouches for the addresses of its staff.
      if (after.role === 'sub-user' && !before) await auth.updateUser(uid, { emailVerified: true });
      await auth.setCustomUserClaims(uid, claimsOf(after));
    } catch (error) {
      if ((error as { code?: string }).code !== 'auth/user-not-found') throw error;
    }
  },
);
