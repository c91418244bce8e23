import { isDeepStrictEqual } from 'node:util';
import { onDocumentWritten } from 'firebase-functions/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import { isActiveStaff, type SignInClaims, signInClaimsOf } from '@/utils/signInClaims';
import { auth, following, tree } from '../shared/backend';
import { carryOver } from '../shared/carryOver';
import { unlessGone } from './unlessGone';

type Account = AccountDocument | undefined;
type Claims = SignInClaims & { formerCompanyUid?: string };

/**
 * Of an account that is gone: its ban, and for staff the company, by which that may remove the sign-in record. It has
 * another name there, which opens nothing.
 */
const claimsLeftBy = (account: Account): Claims => ({
  ...(account?.role === 'sub-user' && { formerCompanyUid: account.companyUid }),
  ...(account?.status === 'banned' && { banned: true }),
});

const isOut = (account: AccountDocument) =>
  account.status === 'banned' || (account.role === 'sub-user' && !isActiveStaff(account));

/** The rules of the realtime tree ask there for whose sign-in says for up to an hour what is no longer true. */
const shutOut = (uid: string, since: number | null) => tree().ref(`shutOut/${uid}`).set(since);

/** A company that has to send its papers again speaks with Keldo alone, though its own chats name it. */
const keepWaiting = (uid: string, isWaiting: boolean) =>
  tree()
    .ref(`waitingCompanies/${uid}`)
    .set(isWaiting || null);

/** Carries role, approval and ban from the account document to the sign-in record. */
export const updateSignInRecord = onDocumentWritten(
  following('users/{uid}'),
  async ({ params: { uid }, data }) => {
    const [before, after]: Account[] = [data?.before.data(), data?.after.data()];
    // Who registers anew may still have the claims of an earlier account.
    if (before && after && isDeepStrictEqual(signInClaimsOf(uid, before), signInClaimsOf(uid, after))) return;
    const last = after ?? before;
    // A new account lets nobody in again: it may be that of somebody who has just been put out.
    const isKnown = Boolean(before && after);
    await carryOver(
      `users/${uid}`,
      (account: Account) => ({
        claims: account ? signInClaimsOf(uid, account) : claimsLeftBy(last),
        isStaff: account?.role === 'sub-user',
        isWaiting: account?.role === 'company' && account.status !== 'Chosen',
        isOut: account ? isOut(account) : last?.role === 'sub-user',
      }),
      async ({ claims, isStaff, isWaiting, isOut }) => {
        // Before anything is taken for done: a mark that stayed would keep an approved company out.
        if (last?.role === 'company') await keepWaiting(uid, isWaiting);
        const record = await auth.getUser(uid).catch(unlessGone);
        const known: Claims = record?.customClaims ?? {};
        // A company vouches for the addresses of its staff, but only for them: it can name anybody's.
        if (isStaff && record?.emailVerified === false)
          await auth.updateUser(uid, { emailVerified: true }).catch(unlessGone);
        if (record && isDeepStrictEqual(known, claims)) return;

        const isOfCompany = known.companyUid !== undefined && known.companyUid !== uid;
        if (!isStaff && (isOfCompany || before?.role === 'sub-user'))
          await auth.updateUser(uid, { emailVerified: false }).catch(unlessGone);
        if (isOut || (isOfCompany && known.companyUid !== claims.companyUid)) await shutOut(uid, Date.now());
        else if (isKnown) await shutOut(uid, null);
        // Last: by them an event that comes again sees that all is done.
        await auth.setCustomUserClaims(uid, claims).catch(unlessGone);
      },
    );
  },
);
