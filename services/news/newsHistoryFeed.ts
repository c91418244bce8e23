import type { LiveSource } from '@/services/liveData/useLive';
import type { NewsVisit } from './newsVisit';

export type NewsHistory = { history: readonly NewsVisit[]; loading: boolean };

export const newsHistorySource: LiveSource<NewsHistory> = {
  start: (uid) => ({ history: [], loading: uid !== null }),
  load: async () => (await import('./watchReading')).watchNewsHistory,
  failed: { loading: false },
};
