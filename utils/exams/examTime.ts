export const DEFAULT_EXAM_MINUTES = 45;
const MINUTE = 60_000;
/** From here on the clock is red. */
export const SHORT_TIME = 5 * MINUTE;

/** The catalogue holds a number or the text of one; undefined when it is neither, or zero. */
export const minutesOf = (duration: unknown): number | undefined => Number(duration) || undefined;

export const fullTimeOf = (minutes = DEFAULT_EXAM_MINUTES) =>
  (minutes > 0 ? minutes : DEFAULT_EXAM_MINUTES) * MINUTE;

/** "0:45:00" */
export function clockText(remainingMs: number): string {
  if (remainingMs <= 0) return '00:00:00';
  const seconds = Math.floor(remainingMs / 1000);
  const twoDigits = (value: number) => String(value % 60).padStart(2, '0');
  return `${Math.floor(seconds / 3600)}:${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds)}`;
}
