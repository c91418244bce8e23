import { FieldValue } from 'firebase-admin/firestore';
import { onDocumentCreated, onDocumentDeleted } from 'firebase-functions/firestore';
import type { Application } from '@/services/applications/application';
import type { JobPost } from '@/services/jobs/jobPost';
import type { DocumentChange } from '@/services/storedDocument';
import { DATABASE, db, REGION } from '../shared/backend';

const APPLICATION = { document: 'applications/{id}', database: DATABASE, region: REGION } as const;

/** Keeps the figures on a post. They are counted anew each time, because an event may arrive twice. */
async function count(jobId: string | undefined, more?: Partial<DocumentChange<JobPost>>) {
  if (!jobId) return;
  const post = db.collection('jobs').doc(jobId);
  const all = db.collection('applications').where('jobId', '==', jobId).count();
  await db.runTransaction(async (transaction) => {
    const [stored, applications] = await Promise.all([transaction.get(post), transaction.get(all)]);
    if (!stored.exists) return;
    transaction.update(post, {
      applicationCount: applications.data().count,
      ...more,
    } satisfies DocumentChange<JobPost>);
  });
}

export const countApplications = onDocumentCreated(APPLICATION, ({ data }) => {
  const { jobId, appliedAt, source }: Partial<Application> = data?.data() ?? {};
  // A company's own invitation is no news to it.
  const lastApplicationAt =
    source === 'pool_invite' ? undefined : (appliedAt ?? FieldValue.serverTimestamp());
  return count(jobId, { lastApplicationAt });
});

/** Who deletes the account takes the applications along. */
export const countLeftApplications = onDocumentDeleted(APPLICATION, ({ data }) => count(data?.get('jobId')));
