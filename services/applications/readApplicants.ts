import type { AccountDocument } from '@/services/account/accountDocument';
import { auth } from '@/services/backend/auth';
import { queryPlainly, readSeveralPlainly } from '@/services/backend/plainRequests';
import { meterQuery } from '@/services/meters/readMeter';
import { isTakenUp } from '@/utils/applications/isTakenUp';
import { chunkArray } from '@/utils/chunkArray';
import { accountInShape } from '@/utils/profile/accountInShape';
import { type Applicant, toApplicant } from './applicant';
import type { Application } from './application';
import { inListOrder } from './inListOrder';

/** Accounts that were read before, by seafarer. */
export type KnownAccounts = Map<string, AccountDocument>;

/** The access rules look up a link for each, and may look up 20 documents for one request. */
const AT_ONCE = 15;

/** Several with each request, of which a single closed one would refuse all. */
export async function addOpenAccounts(
  applications: readonly Application[],
  known: KnownAccounts,
  token?: string,
) {
  const uids = applications.flatMap((one) =>
    one.candidateUid && !known.has(one.candidateUid) && isTakenUp(one) ? [one.candidateUid] : [],
  );
  const answers = await Promise.all(
    chunkArray([...new Set(uids)], AT_ONCE).map((some) =>
      readSeveralPlainly(
        some.map((uid) => `users/${uid}`),
        token,
      ).catch(() => []),
    ),
  );
  for (const account of answers.flat()) known.set(account.id, accountInShape(account as AccountDocument));
}

/**
 * Asks for those that are still missing one by one: some are open for another reason. By the document client, because
 * the browser logs every refused request as an error.
 */
async function addOtherAccounts(applications: readonly Application[], known: KnownAccounts) {
  const { readDocument } = await import('@/services/backend/readDocument');
  const uids = new Set(applications.map(({ candidateUid }) => candidateUid));
  await Promise.all(
    [...uids].map(async (uid) => {
      if (!uid || known.has(uid)) return;
      const account = await readDocument(`users/${uid}`).catch(() => null);
      if (account) known.set(uid, accountInShape(account as AccountDocument));
    }),
  );
}

/** Adds the accounts of those who applied, as far as they are open and not known yet. */
export async function addAccounts(
  applications: readonly Application[],
  known: KnownAccounts,
  token?: string,
): Promise<void> {
  await addOpenAccounts(applications, known, token);
  await addOtherAccounts(applications, known);
}

const withAccounts = (applications: readonly Application[], known: KnownAccounts) =>
  applications.map((application) => toApplicant(application, known.get(application.candidateUid!)));

/** Who applied to a post, newest first. Of the accounts that are not known yet it adds only those of the first window. */
export async function readApplicants(
  companyUid: string,
  jobId: string,
  known: KnownAccounts,
): Promise<Applicant[]> {
  const token = await auth.currentUser?.getIdToken();
  const conditions = [
    ['companyUid', '==', companyUid],
    ['jobId', '==', jobId],
  ] as const;
  const documents = await queryPlainly({ collection: 'applications', conditions }, token);
  meterQuery('company-jobs · applicants', documents);
  const applications = inListOrder(documents as Application[]);
  await addOpenAccounts(applications.slice(0, AT_ONCE), known, token);
  return withAccounts(applications, known);
}

const applicationsOf = (applicants: readonly Applicant[]) => applicants.map(({ application }) => application);

/** The same applicants with all other accounts, but for a few that take longer. */
export async function fillApplicants(applicants: readonly Applicant[], known: KnownAccounts) {
  const applications = applicationsOf(applicants);
  await addOpenAccounts(applications, known, await auth.currentUser?.getIdToken());
  return withAccounts(applications, known);
}

/** The same applicants with those few as well. */
export async function completeApplicants(applicants: readonly Applicant[], known: KnownAccounts) {
  const applications = applicationsOf(applicants);
  await addOtherAccounts(applications, known);
  return withAccounts(applications, known);
}
