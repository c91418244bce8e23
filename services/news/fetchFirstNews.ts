import { type Condition, queryPlainly } from '@/services/backend/plainRequests';
import type { NewsItem } from './newsItem';

export const LISTED: readonly Condition[] = [
  ['active', '==', true],
  ['hasAnalysis', '==', true],
];

/** The newest items, by the server's own word and without waiting for the document client. */
export const fetchFirstNews = (limit: number) =>
  queryPlainly({ collection: 'news', conditions: LISTED, orderBy: 'publishedAt', limit }) as Promise<
    NewsItem[]
  >;
