import type { Application } from '@/services/applications/application';
import { addAccounts, type KnownAccounts } from '@/services/applications/readApplicants';
import { auth } from '@/services/backend/auth';
import { groupDocsByFieldIn } from '@/services/backend/inQueries';
import { type Condition, queryPlainly } from '@/services/backend/plainRequests';
import type { JobPost } from '@/services/jobs/jobPost';
import { meterQuery } from '@/services/meters/readMeter';
import { chunkArray } from '@/utils/chunkArray';
import {
  type ApplicantGroup,
  groupApplicants,
  INACTIVE_JOB_STATUSES,
  selectApplicationsForContext,
} from './applicantGroups';

type Wanted = {
  companyUid: string;
  /** With all that are open. */
  jobs: readonly JobPost[];
  /** Left out, all open posts. */
  jobId?: string;
  /** Also those about whom the company has decided. */
  withDecided?: boolean;
};

/** Who has applied, by post. Where that leaves a choice between posts, the applicants' accounts and notes are missing. */
export async function buildApplicantsContext({
  companyUid,
  jobs,
  jobId,
  withDecided,
}: Wanted): Promise<ApplicantGroup[]> {
  const jobsById = new Map(jobs.map((job) => [job.id, job]));
  const token = await auth.currentUser?.getIdToken();
  const open = jobs.filter(({ status = '' }) => !INACTIVE_JOB_STATUSES.has(status)).map(({ id }) => id);
  const answers = await Promise.all(
    chunkArray(jobId ? [jobId] : open).map((some) => {
      const conditions: Condition[] = [
        ['companyUid', '==', companyUid],
        ['jobId', 'in', some],
      ];
      return queryPlainly({ collection: 'applications', conditions }, token);
    }),
  );
  const documents = answers.flat();
  meterQuery('Staff assistant · applications', documents);
  const applications = selectApplicationsForContext({
    applications: documents.map(
      ({ userUid, ...application }): Application => ({ candidateUid: userUid, ...application }),
    ),
    jobsById,
    focusJobId: jobId,
    withDecided,
  });
  const accounts: KnownAccounts = new Map();
  if (new Set(applications.map((one) => one.jobId)).size > 1)
    return groupApplicants(applications, jobsById, { companyUid, accounts, notes: new Map() });
  const uids = applications.map(({ candidateUid }) => candidateUid);
  const [notes] = await Promise.all([
    groupDocsByFieldIn('seafarerNotes', 'seafarerUid', uids),
    addAccounts(applications, accounts, token),
  ]);
  return groupApplicants(applications, jobsById, { companyUid, accounts, notes });
}
