import type { AccountDocument } from '@/services/account/accountDocument';
import type { JobPost } from '@/services/jobs/jobPost';
import { companyNameOf } from '@/utils/jobs/postFacts';
import { asName } from '@/utils/text/asName';
import type { Application } from './application';

type Sending = {
  job: JobPost;
  user: AccountDocument & { uid: string };
  matchScore: number;
  /** Where the company's account is read: posts may have an older name. */
  companyName?: string;
};

/** What a seafarer hands in, wherever the post was opened. */
export const newApplication = ({ job, user, matchScore, companyName }: Sending) =>
  ({
    jobId: job.id,
    jobTitle: job.title || job.position || 'Belirtilmemiş',
    companyUid: job.companyUid,
    companyName: asName(companyName) || companyNameOf(job) || 'Şirket',
    candidateUid: user.uid,
    candidateName: [user.name, user.displayName, user.email].find(asName) || 'İsimsiz Aday',
    candidatePhone: user.phone || '',
    candidatePhoto: user.photoURL || null,
    matchScore,
  }) satisfies Partial<Application>;
export type NewApplication = ReturnType<typeof newApplication>;
