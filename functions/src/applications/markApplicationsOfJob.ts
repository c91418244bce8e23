import { onDocumentWritten } from 'firebase-functions/firestore';
import type { Application } from '@/services/applications/application';
import type { DocumentChange } from '@/services/storedDocument';
import { db, following } from '../shared/backend';
import { updateAll } from '../shared/writeAll';

/** Tells the applicants of a post that it was closed, reopened or deleted. */
export const markApplicationsOfJob = onDocumentWritten(following('jobs/{id}'), async ({ params, data }) => {
  if (!data?.before.exists || data.before.get('status') === data.after.get('status')) return;
  // As the post is now: events of quick changes may come in any order.
  const post = await db.doc(`jobs/${params.id}`).get();
  const jobStatus: Application['jobStatus'] = !post.exists
    ? 'deleted'
    : post.get('status') === 'active'
      ? 'active'
      : 'closed';
  const applications = await db.collection('applications').where('jobId', '==', params.id).get();
  await updateAll(
    applications.docs.filter((application) => application.get('jobStatus') !== jobStatus),
    { jobStatus } satisfies DocumentChange<Application>,
  );
});
