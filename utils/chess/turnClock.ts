import { readTime, type StoredTime } from '@/utils/dates/readTime';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

/** How long nobody takes a win by the clock: a move may be on its way. */
export const CLAIM_GRACE = 3 * SECOND;

type Timed = { lastMoveAt: StoredTime | null; moveTimeLimitHours: number };

/**
 * When the side to move runs out of time, by the server's clock: the deadline in the game is that of the mover's device.
 * Null until the server has confirmed the last move, so nobody wins while the line is down.
 */
export function turnEndsAt({ lastMoveAt, moveTimeLimitHours }: Timed): number | null {
  const start = readTime(lastMoveAt);
  return start === null ? null : start + moveTimeLimitHours * HOUR;
}

export function formatRemaining(milliseconds: number): string {
  if (milliseconds <= 0) return 'süre doldu';
  const seconds = Math.floor(milliseconds / SECOND);
  const minutes = Math.floor(seconds / 60);
  if (minutes < 60) return `${minutes}:${String(seconds % 60).padStart(2, '0')}`;
  return `${Math.floor(minutes / 60)} sa ${minutes % 60} dk`;
}

/** How long a shown clock may stand still. */
export const tickOf = (milliseconds: number) => (milliseconds < HOUR ? SECOND : MINUTE);
