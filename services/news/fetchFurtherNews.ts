import {
  collection,
  documentId,
  limit,
  orderBy,
  query,
  startAfter,
  Timestamp,
  where,
} from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { readDocs } from '@/services/backend/readDocs';
import { LISTED } from './fetchFirstNews';
import type { NewsItem } from './newsItem';

/** The page behind an item, whoever has read that one. */
export async function fetchFurtherNews(last: NewsItem, size: number): Promise<NewsItem[]> {
  const { seconds, nanoseconds } = last.publishedAt;
  const { docs } = await readDocs(
    query(
      collection(db, 'news'),
      ...LISTED.map((condition) => where(...condition)),
      orderBy('publishedAt', 'desc'),
      orderBy(documentId(), 'desc'),
      startAfter(new Timestamp(seconds, nanoseconds), last.id),
      limit(size),
    ),
  );
  return docs.map((item) => ({ ...(item.data() as Omit<NewsItem, 'id'>), id: item.id }));
}
