import { listSource } from '@/services/backend/useLive';
import type { NewsBookmark } from './newsBookmark';

/** The newest first. */
export const newsBookmarksSource = listSource<NewsBookmark>(
  async () => (await import('./watchReading')).watchNewsBookmarks,
);
