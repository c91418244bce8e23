import { useEffect, useState } from 'react';
import { loadMarketSnapshot } from '@/services/career/loadMarketSnapshot';
import type { MarketSnapshot } from '@/services/career/marketSnapshot';

/** The job market as seen from this rank; null until something is known of it, and for guests. */
export function useMarketSnapshot(uid: string | undefined, rank: string | undefined) {
  const [snapshot, setSnapshot] = useState<MarketSnapshot | null>(null);
  useEffect(() => {
    if (!uid) return;
    let isOver = false;
    void loadMarketSnapshot(rank, (loaded) => isOver || setSnapshot(loaded));
    return () => {
      isOver = true;
    };
  }, [uid, rank]);
  return snapshot;
}
