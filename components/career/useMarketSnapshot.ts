import { useKeptFresh } from '@/components/core/useKeptFresh';
import { type LiveSource, useLive } from '@/services/backend/useLive';
import { loadMarketSnapshot } from '@/services/career/loadMarketSnapshot';
import type { MarketSnapshot } from '@/services/career/marketSnapshot';

const ANY_RANK = 'genel';

const marketSource: LiveSource<{ snapshot: MarketSnapshot | null }> = {
  start: (_rank, last) => ({ snapshot: last?.snapshot ?? null }),
  load: async () => (rank, publish, fail) => {
    const show = (snapshot: MarketSnapshot) => publish({ snapshot });
    loadMarketSnapshot(rank === ANY_RANK ? undefined : rank, show).then(() => publish({}, 'ready'), fail);
    return () => {};
  },
};

/** The job market as seen from this rank; null until something is known of it, and for guests. */
export function useMarketSnapshot(uid: string | undefined, rank: string | undefined) {
  const { snapshot, reload } = useLive(marketSource, uid ? rank || ANY_RANK : null);
  useKeptFresh(snapshot, reload, 0); // the device keeps it for an hour
  return snapshot;
}
