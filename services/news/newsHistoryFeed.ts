import { listSource } from '@/services/backend/useLive';
import type { NewsVisit } from './newsVisit';

/** The newest ones. */
export const newsHistorySource = listSource<NewsVisit>(
  async () => (await import('./watchReading')).watchNewsHistory,
);
