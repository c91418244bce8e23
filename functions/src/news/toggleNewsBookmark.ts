import { FieldValue } from 'firebase-admin/firestore';
import { HttpsError } from 'firebase-functions/https';
import type { NewsBookmark } from '@/services/news/newsBookmark';
import type { NewsItem } from '@/services/news/newsItem';
import type { NewDocument } from '@/services/storedDocument';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { readNewsId } from './readNewsId';

/** Keeps an article for later, or forgets it; also one that is gone itself. */
export const toggleNewsBookmark = callable(readNewsId, (newsId, { uid }) =>
  db.runTransaction(async (transaction) => {
    const bookmark = db.doc(`users/${uid}/news_bookmarks/${newsId}`);
    if ((await transaction.get(bookmark)).exists) {
      transaction.delete(bookmark);
      return { bookmarked: false };
    }
    const item = (await transaction.get(db.doc(`news/${newsId}`))).data() as NewsItem | undefined;
    if (!item) throw new HttpsError('not-found', 'Haber bulunamadı.');
    const { title, category, source } = item;
    const savedAt = FieldValue.serverTimestamp();
    transaction.set(bookmark, { title, category, source, savedAt } satisfies NewDocument<NewsBookmark>);
    return { bookmarked: true };
  }),
);
