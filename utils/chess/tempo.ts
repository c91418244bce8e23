/** Hours for each move. Stored as they are and compared by equality, so nobody computes them anew. */
export const MOVE_TIME_LIMIT_OPTIONS = [1 / 120, 1 / 60, 1 / 30, 1 / 20] as const;
export const CASUAL_MOVE_TIME_OPTIONS = MOVE_TIME_LIMIT_OPTIONS;
export const DEFAULT_MOVE_TIME_HOURS = 1 / 30;

/** Days for each round, and days of registration: for live games, and for those of several days. */
export const FAST_ROUND_DURATION_OPTIONS = [1 / 48, 1 / 24, 1 / 12, 1 / 6] as const;
export const SLOW_ROUND_DURATION_OPTIONS = [2, 3, 5, 7] as const;
export const FAST_REG_DEADLINE_OPTIONS = [1 / 48, 1 / 24, 1 / 8, 1] as const;
export const SLOW_REG_DEADLINE_OPTIONS = [3, 7, 14] as const;

export const isFastTempo = (moveTimeHours: number) => moveTimeHours < 1;

export function formatMoveTime(hours: number): string {
  if (hours < 1 / 60) return `${Math.round(hours * 3600)} sn`;
  if (hours < 1) return `${Math.round(hours * 60)} dk`;
  return hours >= 24 && hours % 24 === 0 ? `${hours / 24} gün` : `${hours} saat`;
}

/** Also for the time of registration. */
export function formatRoundDuration(days: number): string {
  if (days < 1 / 24) return `${Math.round(days * 1440)} dk`;
  return days < 1 ? `${Math.round(days * 24)} saat` : `${days} gün`;
}
