import type { Application } from '@/services/applications/application';
import { addAccounts, type KnownAccounts } from '@/services/applications/readApplicants';
import { auth } from '@/services/backend/auth';
import { groupDocsByFieldIn } from '@/services/backend/inQueries';
import { type Condition, queryPlainly } from '@/services/backend/plainRequests';
import type { JobPost } from '@/services/jobs/jobPost';
import { meterQuery } from '@/services/meters/readMeter';
import { type ApplicantGroup, groupApplicants, selectApplicationsForContext } from './applicantGroups';

const MOST_OF_POST = 200;
const MOST = 500;

type Wanted = {
  companyUid: string;
  /** As far as they are loaded. */
  jobs: readonly JobPost[];
  /** Left out, all open posts. */
  jobId?: string;
};

async function read({ companyUid, jobs, jobId }: Wanted): Promise<ApplicantGroup[]> {
  const jobsById = new Map(jobs.map((job) => [job.id, job]));
  const token = await auth.currentUser?.getIdToken();
  const conditions: Condition[] = [['companyUid', '==', companyUid]];
  if (jobId) conditions.push(['jobId', '==', jobId]);
  const limit = jobId ? MOST_OF_POST : MOST;
  const documents = await queryPlainly({ collection: 'applications', conditions, limit }, token);
  meterQuery('Staff assistant · applications', documents);
  const applications = selectApplicationsForContext({
    applications: documents.map(
      ({ userUid, ...application }): Application => ({ candidateUid: userUid, ...application }),
    ),
    jobsById,
    focusJobId: jobId,
  });
  const accounts: KnownAccounts = new Map();
  const uids = applications.map(({ candidateUid }) => candidateUid);
  const [notes] = await Promise.all([
    groupDocsByFieldIn('seafarerNotes', 'seafarerUid', uids),
    addAccounts(applications, accounts, token),
  ]);
  return groupApplicants(applications, jobsById, { companyUid, accounts, notes });
}

/** Who has applied, by post. Never fails: what cannot be read is missing. */
export const buildApplicantsContext = (wanted: Wanted): Promise<ApplicantGroup[]> =>
  read(wanted).catch(() => []);
