import { onDocumentWritten } from 'firebase-functions/firestore';
import type { JobPost } from '@/services/jobs/jobPost';
import type { DocumentChange } from '@/services/storedDocument';
import { payInDollars } from '@/utils/jobs/payInDollars';
import { db, following } from '../shared/backend';

const isRight = (post: Partial<JobPost> | undefined) => !post || (post.salaryNum ?? 0) === payInDollars(post);

/** Older posts, and older programs, store the pay in the post's own currency: it is put right with the next change. */
export const keepComparablePay = onDocumentWritten(following('jobs/{id}'), async ({ data }) => {
  if (isRight(data?.after.data())) return;
  // By what the post says now: events may come in any order.
  await db.runTransaction(async (transaction) => {
    const { ref } = data!.after;
    const post = (await transaction.get(ref)).data();
    if (!isRight(post))
      transaction.update(ref, { salaryNum: payInDollars(post!) } satisfies DocumentChange<JobPost>);
  });
});
