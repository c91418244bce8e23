export type ColorScheme = 'light' | 'dark';

const DAWN = 6;
const DUSK = 22;

export const clockScheme = (hour: number): ColorScheme => (hour >= DUSK || hour < DAWN ? 'dark' : 'light');

/** Milliseconds until the clock changes the scheme again, at least a second. */
export function untilSchemeChange(now: Date) {
  const next = new Date(now);
  const hour = now.getHours();
  if (hour >= DUSK) next.setDate(next.getDate() + 1);
  next.setHours(hour >= DAWN && hour < DUSK ? DUSK : DAWN, 0, 0, 0);
  return Math.max(1000, next.getTime() - now.getTime());
}
