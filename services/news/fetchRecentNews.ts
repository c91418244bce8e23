import { collection, getDocs, getDocsFromCache, limit, orderBy, query, where } from 'firebase/firestore';
import { isConnected } from '@/services/backend/connection';
import { db } from '@/services/backend/db';
import { meterQuery } from '@/services/meters/readMeter';
import { LISTED } from './fetchFirstNews';
import type { NewsItem } from './newsItem';

const MOST = 60;

/** What a personal selection is made of. By the document client, which remembers it for times without a connection. */
export async function fetchRecentNews(): Promise<NewsItem[]> {
  const recent = query(
    collection(db, 'news'),
    ...LISTED.map((condition) => where(...condition)),
    orderBy('publishedAt', 'desc'),
    limit(MOST),
  );
  const remembered = () => getDocsFromCache(recent);
  const { docs, metadata } = await (isConnected() ? getDocs(recent).catch(remembered) : remembered());
  // A device that remembers nothing does not know that there is nothing.
  if (docs.length === 0 && metadata.fromCache) throw new Error('network unavailable');
  meterQuery('News · for you', docs);
  return docs.map((item) => ({ ...(item.data() as Omit<NewsItem, 'id'>), id: item.id }));
}
