import { FieldValue } from 'firebase-admin/firestore';
import { onDocumentCreated } from 'firebase-functions/firestore';
import type { Application } from '@/services/applications/application';
import type { JobPost } from '@/services/jobs/jobPost';
import type { DocumentChange } from '@/services/storedDocument';
import { DATABASE, db, REGION } from '../shared/backend';

/** Keeps the figures on a post. They are counted anew each time, because an event may arrive twice. */
export const countApplications = onDocumentCreated(
  { document: 'applications/{id}', database: DATABASE, region: REGION },
  async ({ data }) => {
    const { jobId, appliedAt, source }: Partial<Application> = data?.data() ?? {};
    if (!jobId) return;
    const post = db.collection('jobs').doc(jobId);
    const all = db.collection('applications').where('jobId', '==', jobId).count();
    await db.runTransaction(async (transaction) => {
      const [stored, applications] = await Promise.all([transaction.get(post), transaction.get(all)]);
      if (!stored.exists) return;
      transaction.update(post, {
        applicationCount: applications.data().count,
        // A company's own invitation is no news to it.
        lastApplicationAt: source === 'pool_invite' ? undefined : (appliedAt ?? FieldValue.serverTimestamp()),
      } satisfies DocumentChange<JobPost>);
    });
  },
);
