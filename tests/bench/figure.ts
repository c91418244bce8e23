export const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1]!;

/** A unit that depends on the machine's calm, as times do. */
export const FRAMES = 'of 100 frames';

/** The figures above their limits so far. */
export const missed: { name: string; isTime: boolean }[] = [];

/** Prints one measured value beside the one to reach. */
export function figure(name: string, value: number, unit: string, limit: number) {
  const digits = value < 10 ? 1 : 0;
  const isReached = value <= limit;
  if (!isReached) missed.push({ name, isTime: unit === 'ms' || unit === FRAMES });
  console.log(`${isReached ? '✓' : '✗'} ${name}: ${value.toFixed(digits)} ${unit} (at most ${limit})`);
}
