import { type LiveSource, useLive } from '@/services/backend/useLive';
import type { LoadedComments } from '@/services/news/watchComments';

const commentsSource: LiveSource<LoadedComments> = {
  start: () => ({ listed: [], earlier: [] }),
  load: async () => (await import('@/services/news/watchComments')).watchComments,
};

/** What readers say about an article, live. */
export const useComments = (newsId: string) => useLive(commentsSource, newsId);
