import type { AccountDocument } from '@/services/account/accountDocument';
import { auth } from '@/services/backend/auth';
import { queryPlainly, readPlainly } from '@/services/backend/plainRequests';
import { meterQuery } from '@/services/meters/readMeter';
import { type Applicant, toApplicant } from './applicant';
import type { Application } from './application';
import { inListOrder } from './inListOrder';

/** Accounts that were read before, by seafarer. */
export type KnownAccounts = Map<string, AccountDocument>;

/** Who applied to a post, newest first. Adds the accounts that are not known yet. */
export async function readApplicants(
  companyUid: string,
  jobId: string,
  known: KnownAccounts,
): Promise<Applicant[]> {
  const token = await auth.currentUser?.getIdToken();
  const documents = await queryPlainly(
    {
      collection: 'applications',
      conditions: [
        ['companyUid', '==', companyUid],
        ['jobId', '==', jobId],
      ],
    },
    token,
  );
  meterQuery('company-jobs · applicants', documents);
  const applications = inListOrder(documents as Application[]);

  // One by one: the access rules look up a link for each. An account that stays closed tells nothing.
  const read = async ({ candidateUid: uid }: Application) => {
    if (!uid || known.has(uid)) return;
    const account = await readPlainly(`users/${uid}`, token).catch(() => null);
    if (account) known.set(uid, account as AccountDocument);
  };
  await Promise.all(applications.map(read));
  return applications.map((application) => toApplicant(application, known.get(application.candidateUid!)));
}
