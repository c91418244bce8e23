const SMALLEST = 0.5;
const LARGEST = 6;
const STEP = { down: 0.92, up: 1.08 };

/** Above this a picture can be moved about. */
export const ENLARGED = 1.01;

/** One step of the wheel. */
export function scaleAfterWheel(scale: number, deltaY: number): number {
  if (deltaY === 0) return scale;
  return Math.min(LARGEST, Math.max(SMALLEST, scale * (deltaY > 0 ? STEP.down : STEP.up)));
}
