export const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1]!;

/** Prints one measured value beside the one to reach. */
export function figure(name: string, value: number, unit: string, limit: number) {
  const digits = value < 10 ? 1 : 0;
  const mark = value <= limit ? '✓' : '✗';
  console.log(`${mark} ${name}: ${value.toFixed(digits)} ${unit} (at most ${limit})`);
}
