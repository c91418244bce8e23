import { FieldValue } from 'firebase-admin/firestore';
import type { NewsItem } from '@/services/news/newsItem';
import type { NewsVisit } from '@/services/news/newsVisit';
import type { DocumentChange } from '@/services/storedDocument';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { readNewsId } from './readNewsId';

const readVisit = (data: unknown) => ({
  newsId: readNewsId(data),
  isFinished: (data as { completed?: unknown }).completed === true,
});

/** Called when an article is opened, and again when its reader has come to the end: that one is no further view. */
export const incrementNewsView = callable(readVisit, async ({ newsId, isFinished }, { uid }) => {
  const item = db.doc(`news/${newsId}`);
  const visit = db.doc(`users/${uid}/news_history/${newsId}`);
  await db.runTransaction(async (transaction) => {
    if (!(await transaction.get(item)).exists) return;
    if (!isFinished)
      transaction.update(item, { viewCount: FieldValue.increment(1) } satisfies DocumentChange<NewsItem>);
    transaction.set(
      visit,
      {
        readAt: FieldValue.serverTimestamp(),
        ...(isFinished && { completed: true, readProgress: 1 }),
      } satisfies DocumentChange<NewsVisit>,
      { merge: true },
    );
  });
});
