import { useEffect, useState } from 'react';
import { useKeptFresh } from '@/components/core/useKeptFresh';
import { loadMarketSnapshot } from '@/services/career/loadMarketSnapshot';
import type { MarketSnapshot } from '@/services/career/marketSnapshot';

/** The job market as seen from this rank; null until something is known of it, and for guests. */
export function useMarketSnapshot(uid: string | undefined, rank: string | undefined) {
  const [snapshot, setSnapshot] = useState<MarketSnapshot | null>(null);
  const [asked, setAsked] = useState(0);
  useKeptFresh(snapshot, () => setAsked(asked + 1), 0); // the device keeps it for an hour
  // biome-ignore lint/correctness/useExhaustiveDependencies: `asked` has it loaded anew
  useEffect(() => {
    if (!uid) return;
    let isOver = false;
    void loadMarketSnapshot(rank, (loaded) => isOver || setSnapshot(loaded));
    return () => {
      isOver = true;
    };
  }, [uid, rank, asked]);
  return snapshot;
}
