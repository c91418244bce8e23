/*
 * Moves a company's favourite candidates and push tokens from its user document to its document in
 * "companies", once a day. The scheduled run lists the companies and picks out those with
 * something left to move; each then gets its own transaction, which writes the new place and
 * clears the old one together. A company already moved has nothing left in its account and is
 * passed over.
 */
import { FieldValue } from 'firebase-admin/firestore';
import { onSchedule } from 'firebase-functions/scheduler';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { CompanysOwn } from '@/services/company/companysOwn';
import type { DocumentChange } from '@/services/storedDocument';
import { db, REGION } from '../shared/backend';

/** What older companies, and older programs of theirs, still have in the account that everybody may read. */
function ownIn({ favoriteCandidates, pushTokens = [], pushToken }: AccountDocument): CompanysOwn {
  // Joins the list and the single token without duplicates: ["a", "b"] with "b" gives ["a", "b"].
  // A missing single token becomes empty text and is filtered out.
  const tokens = [...new Set([...pushTokens, pushToken ?? ''])].filter(Boolean);
  // Fields with nothing to carry are left out entirely, so an empty result tells the scheduled run
  // that there is nothing to move.
  return { ...(favoriteCandidates && { favoriteCandidates }), ...(tokens.length && { pushTokens: tokens }) };
}

const putAway = (uid: string) =>
  db.runTransaction(async (transaction) => {
    const account = db.doc(`users/${uid}`);
    const own = db.doc(`companies/${uid}`);
    // Both documents are read afresh, because the account may have changed since the run listed
    // it; if it is gone by now, nothing is written.
    const [older, newer] = await Promise.all([transaction.get(account), transaction.get(own)]);
    if (!older.exists) return;
    // What the new place already holds is spread last and wins field by field: its own pushTokens
    // replace the older list, and the two are not joined. Because it is all spread in, this full
    // overwrite loses none of it.
    transaction.set(own, { ...ownIn(older.data()!), ...newer.data() } satisfies CompanysOwn);
    transaction.update(account, {
      favoriteCandidates: FieldValue.delete(),
      pushTokens: FieldValue.delete(),
      pushToken: FieldValue.delete(),
    } satisfies DocumentChange<AccountDocument>);
  });

/** Carries what is a company's own business out of its account. */
export const putAwayCompanysOwn = onSchedule(
  { schedule: 'every day 04:50', timeZone: 'Europe/Istanbul', region: REGION, timeoutSeconds: 540 },
  async () => {
    // Only the three fields that may have to move are fetched, not the whole accounts.
    const companies = await db
      .collection('users')
      .where('role', '==', 'company')
      .select('favoriteCandidates', 'pushTokens', 'pushToken')
      .get();
    // Companies are moved one at a time. If one fails the run stops, but those before it stay
    // moved.
    for (const company of companies.docs)
      if (Object.keys(ownIn(company.data())).length) await putAway(company.id);
  },
);
