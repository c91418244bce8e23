import { listSource } from '@/services/liveData/useLive';
import type { NewsBookmark } from './newsBookmark';

/** The newest first. */
export const newsBookmarksSource = listSource<NewsBookmark>(
  async () => (await import('./watchReading')).watchNewsBookmarks,
);
