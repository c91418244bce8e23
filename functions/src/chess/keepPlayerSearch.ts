import { isDeepStrictEqual } from 'node:util';
import { onDocumentWritten } from 'firebase-functions/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import { phoneKey } from '@/utils/text/phoneDigits';
import { db, following } from '../shared/backend';
import { SHORTEST_WORD, wordsOf } from './wordsOf';

/** `playerSearch/{uid}`: by what others find a seafarer. Nobody but the server reads it. */
export interface PlayerSearch {
  /** Every beginning of every word of the name, folded; of a double name also of its second half. */
  beginnings: string[];
  email: string;
  phone: string;
}

const beginningsOf = (word: string) =>
  [...word].map((_, end) => word.slice(0, end + 1)).slice(SHORTEST_WORD - 1);

function searchOf(account: AccountDocument | undefined): PlayerSearch | null {
  if (!account || (account.role ?? 'candidate') !== 'candidate' || account.status === 'banned') return null;
  const { name = '' } = account;
  return {
    beginnings: [
      ...new Set([...wordsOf(name), ...wordsOf(name.replace(/\p{Pd}/gu, ' '))].flatMap(beginningsOf)),
    ],
    email: account.email?.toLowerCase() ?? '',
    phone: phoneKey(account.phone),
  };
}

/** Keeps what players are found by. */
export const keepPlayerSearch = onDocumentWritten(
  following('users/{uid}'),
  async ({ params: { uid }, data }) => {
    const [before, after] = [data?.before.data(), data?.after.data()];
    if (isDeepStrictEqual(searchOf(before), searchOf(after))) return;
    const record = db.doc(`playerSearch/${uid}`);
    // By what the account says now: events may come in any order.
    await db.runTransaction(async (transaction) => {
      const search = searchOf((await transaction.get(db.doc(`users/${uid}`))).data());
      if (search) transaction.set(record, search);
      else transaction.delete(record);
    });
  },
);
