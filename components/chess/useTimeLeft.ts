import { useEffect, useReducer } from 'react';
import { useServerTime } from '@/services/backend/serverTime';
import type { ChessGame } from '@/services/chess/chessGame';
import { tickOf, turnEndsAt } from '@/utils/chess/turnClock';

/** Milliseconds until a moment of the server's clock, drawn anew while they run; null when there is none. */
export function useTimeUntil(end: number | null): number | null {
  const now = useServerTime();
  const [ticks, tick] = useReducer((count: number) => count + 1, 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each tick sets the next one
  useEffect(() => {
    const left = end === null ? 0 : end - now();
    if (left <= 0) return;
    const timer = setTimeout(tick, tickOf(left));
    return () => clearTimeout(timer);
  }, [end, ticks, now]);
  return end === null ? null : end - now();
}

/** What is left to the side to move; null when no clock runs. */
export const useTimeLeft = (game: Pick<ChessGame, 'status' | 'lastMoveAt' | 'moveTimeLimitHours'>) =>
  useTimeUntil(game.status === 'active' ? turnEndsAt(game) : null);
