import type { AccountDocument } from '@/services/account/accountDocument';
import { auth } from '@/services/backend/auth';
import { chunkArray } from '@/services/backend/chunkArray';
import {
  type PlainDocument,
  PlainRequestError,
  queryPlainly,
  readSeveralPlainly,
} from '@/services/backend/plainRequests';
import { meterQuery } from '@/services/meters/readMeter';
import { type Applicant, toApplicant } from './applicant';
import type { Application } from './application';
import { inListOrder } from './inListOrder';

/** Accounts that were read before, by seafarer. */
export type KnownAccounts = Map<string, AccountDocument>;

/** The access rules look up a link for each, and may look up 20 documents for one request. */
const AT_ONCE = 15;

/** Closed accounts are left out. One among several refuses them all: then each is asked for alone. */
async function readAccounts(uids: readonly string[], token?: string): Promise<PlainDocument[]> {
  try {
    return await readSeveralPlainly(
      uids.map((uid) => `users/${uid}`),
      token,
    );
  } catch (error) {
    const isRefused = error instanceof PlainRequestError && error.code === 'permission-denied';
    if (!isRefused || uids.length === 1) return [];
    return (await Promise.all(uids.map((uid) => readAccounts([uid], token)))).flat();
  }
}

/** Who was invited from the talent pool opens the account with the answer. */
const isProbablyClosed = ({ source, acceptedAt, suggestedAt }: Application) =>
  source === 'pool_invite' && !acceptedAt && !suggestedAt;

/** Adds the accounts of those who applied, as far as they are open and not known yet. */
export async function addAccounts(
  applications: readonly Application[],
  known: KnownAccounts,
  token?: string,
): Promise<void> {
  const uidsOf = (some: readonly Application[]) => [
    ...new Set(some.flatMap(({ candidateUid: uid }) => (uid && !known.has(uid) ? [uid] : []))),
  ];
  const groups = [
    ...chunkArray(uidsOf(applications.filter((one) => !isProbablyClosed(one))), AT_ONCE),
    ...chunkArray(uidsOf(applications.filter(isProbablyClosed)), 1),
  ];
  const accounts = await Promise.all(groups.map((uids) => readAccounts(uids, token)));
  for (const account of accounts.flat()) known.set(account.id, account as AccountDocument);
}

/** Who applied to a post, newest first. Adds the accounts that are not known yet. */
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

  await addAccounts(applications, known, token);
  return applications.map((application) => toApplicant(application, known.get(application.candidateUid!)));
}
