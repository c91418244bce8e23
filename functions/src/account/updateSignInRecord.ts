import { isDeepStrictEqual } from 'node:util';
import { onDocumentWritten } from 'firebase-functions/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import { codeOf } from '@/utils/errorFields';
import { auth, DATABASE, REGION, tree } from '../shared/backend';
import { carryOver } from '../shared/carryOver';

type Account = AccountDocument | undefined;

/** What the rules for files and the realtime tree need to know: they cannot read account documents. */
const claimsOf = (uid: string, account: Account) => ({
  ...(account?.role === 'sub-user' && {
    companyUid: account.companyUid,
    ...(account.permissions?.profile === true && { mayEditProfile: true }),
  }),
  ...(account?.role === 'company' && account.status === 'Chosen' && { companyUid: uid }),
  ...(account?.status === 'banned' && { banned: true }),
});

/**
 * Of an account that is gone: its ban, and for staff the company, by which that may remove the sign-in record. It has
 * another name there, which opens nothing.
 */
const claimsLeftBy = (account: Account) => ({
  ...(account?.role === 'sub-user' && { formerCompanyUid: account.companyUid }),
  ...(account?.status === 'banned' && { banned: true }),
});

/** Whose sign-in says for up to an hour what is no longer true: the rules of the realtime tree ask for them there. */
const isShutOut = (account: Account, last: Account) =>
  account ? account.status === 'banned' : last?.role === 'sub-user';

/** Carries role, approval and ban from the account document to the sign-in record. */
export const updateSignInRecord = onDocumentWritten(
  { document: 'users/{uid}', database: DATABASE, region: REGION },
  async ({ params, data }) => {
    const [before, after]: Account[] = [data?.before.data(), data?.after.data()];
    const uid = params.uid;
    // Who registers anew may still have the claims of an earlier account.
    if (before && isDeepStrictEqual(claimsOf(uid, before), claimsOf(uid, after))) return;
    // A company vouches for the addresses of its staff, but only for them: it can name anybody's.
    const isVouchedFor = [before, after].some((account) => account?.role === 'sub-user');
    try {
      await carryOver(
        `users/${uid}`,
        (account: Account) => ({
          claims: account ? claimsOf(uid, account) : claimsLeftBy(after ?? before),
          emailVerified: account?.role === 'sub-user',
          isOut: isShutOut(account, after ?? before),
        }),
        async ({ claims, emailVerified, isOut }) => {
          await tree()
            .ref(`shutOut/${uid}`)
            .set(isOut ? Date.now() : null);
          if (isVouchedFor) await auth.updateUser(uid, { emailVerified });
          await auth.setCustomUserClaims(uid, claims);
        },
      );
    } catch (error) {
      if (codeOf(error) !== 'auth/user-not-found') throw error;
    }
  },
);
