import { Timestamp } from 'firebase-admin/firestore';
import { onDocumentCreated, onDocumentDeleted, onDocumentUpdated } from 'firebase-functions/firestore';
import type { Application } from '@/services/applications/application';
import type { JobPost } from '@/services/jobs/jobPost';
import type { DocumentChange } from '@/services/storedDocument';
import { readTime } from '@/utils/dates/readTime';
import { db, following } from '../shared/backend';

const APPLICATION = following('applications/{id}');

/** Keeps the figures on a post. Events may arrive twice and in any order: all are counted anew, and the latest time stays. */
async function count(jobId: string | undefined, appliedAt?: Timestamp) {
  if (!jobId) return;
  const post = db.collection('jobs').doc(jobId);
  const all = db.collection('applications').where('jobId', '==', jobId).count();
  await db.runTransaction(async (transaction) => {
    const [stored, applications] = await Promise.all([transaction.get(post), transaction.get(all)]);
    if (!stored.exists) return;
    const latest: Timestamp | undefined = stored.get('lastApplicationAt');
    transaction.update(post, {
      applicationCount: applications.data().count,
      ...(appliedAt && !(latest && latest > appliedAt) && { lastApplicationAt: appliedAt }),
    } satisfies DocumentChange<JobPost>);
  });
}

export const countApplications = onDocumentCreated(APPLICATION, ({ data }) => {
  const { jobId, source }: Partial<Application> = data?.data() ?? {};
  const appliedAt: Timestamp = data?.get('appliedAt') ?? Timestamp.now();
  // A company's own invitation is no news to it.
  return count(jobId, source === 'pool_invite' ? undefined : appliedAt);
});

/** Who withdrew, or was only invited, may apply after all: the same document then has a new date. */
export const countRenewedApplications = onDocumentUpdated(APPLICATION, ({ data }) => {
  const { jobId, source, appliedAt }: Partial<Application> = data?.after.data() ?? {};
  const isNew = readTime(appliedAt) !== readTime(data?.before.get('appliedAt'));
  if (isNew && source !== 'pool_invite' && appliedAt instanceof Timestamp) return count(jobId, appliedAt);
});

/** Who deletes the account takes the applications along. */
export const countLeftApplications = onDocumentDeleted(APPLICATION, ({ data }) => count(data?.get('jobId')));
