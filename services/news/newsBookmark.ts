import type { StoredTime } from '@/utils/dates/readTime';
import type { NewsItem } from './newsItem';

/** `users/{uid}/news_bookmarks/{newsId}`: an article kept for later. Written by the backend alone. */
export type NewsBookmark = { id: string; savedAt: StoredTime } & Pick<
  NewsItem,
  'title' | 'category' | 'source'
>;
