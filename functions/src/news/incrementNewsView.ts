import { FieldValue } from 'firebase-admin/firestore';
import type { NewsItem } from '@/services/news/newsItem';
import type { NewsVisit } from '@/services/news/newsVisit';
import type { DocumentChange } from '@/services/storedDocument';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { readNewsId } from './readNewsId';

/** Up to here every reader is counted. */
const EXACT_VIEWS = 200;

const readVisit = (data: unknown) => ({
  newsId: readNewsId(data),
  isFinished: (data as { completed?: unknown }).completed === true,
});

/**
 * The platform advises about one write a second to a document, and thousands may open an article at once. So the more
 * have read it, the fewer are counted, each for as many: one in ten from 2,000 on. The figure stays right within some
 * hundredths, and readers only ever see an order made of its logarithm.
 */
const weightOf = (views: number) => Math.max(1, Math.floor(views / EXACT_VIEWS));

/** Called when an article is opened, and again when its reader has come to the end: that one is no further view. */
export const incrementNewsView = callable(readVisit, async ({ newsId, isFinished }, { uid }) => {
  const item = db.doc(`news/${newsId}`);
  const stored = await item.get();
  if (!stored.exists) return;
  const weight = weightOf((stored.data() as NewsItem).viewCount ?? 0);
  const isCounted = !isFinished && Math.random() * weight < 1;
  await Promise.all([
    isCounted && item.update({ viewCount: FieldValue.increment(weight) } satisfies DocumentChange<NewsItem>),
    db.doc(`users/${uid}/news_history/${newsId}`).set(
      {
        readAt: FieldValue.serverTimestamp(),
        ...(isFinished && { completed: true, readProgress: 1 }),
      } satisfies DocumentChange<NewsVisit>,
      { merge: true },
    ),
  ]);
});
