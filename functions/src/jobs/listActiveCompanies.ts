/*
 * Keeps one document with the uid, name and logo of the companies that have an active post. Two
 * triggers lead to the same update: a change of a post's status, and a change of a company's shown
 * name or logo. The events only say which company to look at; list, account and posts are read
 * anew in one transaction, so a late or repeated event still gives the present state.
 */
import { isDeepStrictEqual } from 'node:util';
import { onDocumentWritten } from 'firebase-functions/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { ActiveCompanies } from '@/services/jobs/activeCompanies';
import type { JobPost } from '@/services/jobs/jobPost';
import { asName } from '@/utils/text/asName';
import { db, following } from '../shared/backend';

const NAMELESS = 'Şirket';
/** The list is one document, which has an end: the logos of further companies would keep new names out. */
const MOST_LOGOS = 2500;
const nameAndLogo = (account: AccountDocument | undefined) => ({
  name: asName(account?.companyName) || NAMELESS,
  logo: account?.photoURL || account?.logo || account?.logoURL || '',
});

/** `metadata/active_companies` names who has published posts, so that the market can offer them as a filter. */
async function updateEntry(uid: string): Promise<void> {
  const list = db.doc('metadata/active_companies');
  // One active post is enough to be listed, so no more are read.
  const published = db
    .collection('jobs')
    .where('companyUid', '==', uid)
    .where('status', '==', 'active')
    .limit(1);
  await db.runTransaction(async (transaction) => {
    // The list is read inside the transaction because all companies share it: when two updates
    // meet, one runs again on the other's result instead of overwriting it.
    const [stored, account, posts] = await Promise.all([
      transaction.get(list),
      transaction.get(db.doc(`users/${uid}`)),
      transaction.get(published),
    ]);
    const { companies = [] }: Partial<ActiveCompanies> = stored.data() ?? {};
    const others = companies.filter((company) => company.uid !== uid);
    const { name, logo } = nameAndLogo(account.data());
    // Without an active post the company drops out. With 2500 others in the list, a company still
    // gets its name in, but an empty logo.
    const entry = posts.empty ? [] : [{ uid, name, logo: others.length < MOST_LOGOS ? logo : '' }];
    // Older entries may lack their name.
    const updated = [...others.map((company) => ({ ...company, name: company.name || NAMELESS })), ...entry];
    updated.sort((a, b) => a.name.localeCompare(b.name, 'tr'));
    if (!isDeepStrictEqual(updated, companies))
      transaction.set(list, { companies: updated } satisfies ActiveCompanies);
  });
}

export const listCompanyOfJob = onDocumentWritten(following('jobs/{id}'), async ({ data }) => {
  const [before, after]: (Partial<JobPost> | undefined)[] = [data?.before.data(), data?.after.data()];
  const companyUid = (after ?? before)?.companyUid;
  // A created or deleted post has undefined on one side, so it counts as a change of status too.
  if (companyUid && before?.status !== after?.status) await updateEntry(companyUid);
});

export const renameListedCompany = onDocumentWritten(following('users/{uid}'), async ({ params, data }) => {
  const [before, after]: (AccountDocument | undefined)[] = [data?.before.data(), data?.after.data()];
  const isCompany = (after ?? before)?.role === 'company';
  // Compares what the list would show, not the raw fields: a logo moved from `logoURL` to `logo`
  // with the same value causes no update.
  if (isCompany && !isDeepStrictEqual(nameAndLogo(before), nameAndLogo(after))) await updateEntry(params.uid);
});
