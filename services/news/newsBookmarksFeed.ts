import type { LiveSource } from '@/services/liveData/useLive';
import type { NewsBookmark } from './newsBookmark';

export type NewsBookmarks = { bookmarks: readonly NewsBookmark[]; loading: boolean };

export const newsBookmarksSource: LiveSource<NewsBookmarks> = {
  start: (uid) => ({ bookmarks: [], loading: uid !== null }),
  load: async () => (await import('./watchReading')).watchNewsBookmarks,
  failed: { loading: false },
};
