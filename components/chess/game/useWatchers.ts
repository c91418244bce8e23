import { useEffect, useState } from 'react';
import {
  countWatchers,
  joinAsSpectator,
  type Spectator,
  subscribeSpectators,
} from '@/services/chess/spectators';

/** How many watch a game. Shows the viewer among those who have it open, once it is known who that is. */
export function useWatchers(gameId: string, viewer: Spectator | null): number {
  const [watchers, setWatchers] = useState(0);
  useEffect(() => subscribeSpectators(gameId, (entries) => setWatchers(countWatchers(entries))), [gameId]);

  const { uid, name = '', photoURL = null, isPlayer = false } = viewer ?? {};
  useEffect(() => {
    if (uid) return joinAsSpectator(gameId, { uid, name, photoURL, isPlayer });
  }, [gameId, uid, name, photoURL, isPlayer]);
  return watchers;
}
