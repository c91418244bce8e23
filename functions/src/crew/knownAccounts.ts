import type { UserRecord } from 'firebase-admin/auth';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { AccessToSeafarer } from '@/services/company/accessToSeafarer';
import { db } from '../shared/backend';
import { hasConfirmedAddress } from '../shared/callable';

/** Lets a company enter these seafarers in its crew list. It opens nothing of their accounts yet. */
export const noteKnownAccounts = (companyUid: string, uids: readonly string[]): Promise<void> =>
  db.runTransaction(async (transaction) => {
    if (uids.length === 0) return;
    const accounts = await transaction.getAll(...uids.map((uid) => db.doc(`users/${uid}`)));
    const records = await transaction.getAll(
      ...uids.map((uid) => db.doc(`companyAccess/${companyUid}_${uid}`)),
    );
    for (const [at, uid] of uids.entries()) {
      const [account, record] = [accounts[at]!, records[at]!];
      if (!account.exists || record.get('known') === true) continue; // gone meanwhile, or nothing new
      const open = record.get('open') === true;
      transaction.set(record.ref, { companyUid, uid, open, known: true } satisfies AccessToSeafarer);
    }
  });

export const isSeafarer = ({ role = 'candidate' }: AccountDocument) => role === 'candidate';

/**
 * Whether an account stands for the address of its sign-in: anybody can sign up with a stranger's, and would read the
 * stranger's crew record. The company itself has written to those for whom it made one.
 */
export const hasProvenAddress = (account: AccountDocument, signIn: UserRecord, companyUid: string) =>
  account.createdByCompany === companyUid || hasConfirmedAddress(signIn.emailVerified, account);
