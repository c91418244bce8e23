import { useEffect, useReducer } from 'react';
import { useServerTime } from '@/services/backend/serverTime';
import type { ChessGame } from '@/services/chess/chessGame';
import { tickOf, turnEndsAt } from '@/utils/chess/turnClock';

/** Milliseconds left to the side to move, drawn anew while they run; null when no clock runs. */
export function useTimeLeft(
  game: Pick<ChessGame, 'status' | 'lastMoveAt' | 'moveTimeLimitHours'>,
): number | null {
  const now = useServerTime();
  const [ticks, tick] = useReducer((count: number) => count + 1, 0);
  const end = game.status === 'active' ? turnEndsAt(game) : null;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each tick sets the next one
  useEffect(() => {
    const left = end === null ? 0 : end - now();
    if (left <= 0) return;
    const timer = setTimeout(tick, tickOf(left));
    return () => clearTimeout(timer);
  }, [end, ticks, now]);
  return end === null ? null : end - now();
}
