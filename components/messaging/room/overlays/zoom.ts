const SMALLEST = 0.5;
const LARGEST = 6;
const STEP = { down: 0.92, up: 1.08 };

/** Above this a picture can be moved about. */
export const ENLARGED = 1.01;

const withinLimits = (scale: number) => Math.min(LARGEST, Math.max(SMALLEST, scale));

/** One step of the wheel. */
export const scaleAfterWheel = (scale: number, deltaY: number) =>
  deltaY === 0 ? scale : withinLimits(scale * (deltaY > 0 ? STEP.down : STEP.up));

export type View = { scale: number; x: number; y: number };
type Point = { x: number; y: number };

const middleOf = (fingers: readonly Point[], axis: 'x' | 'y') =>
  fingers.reduce((sum, finger) => sum + finger[axis], 0) / fingers.length;
const spanOf = ([one, other]: readonly Point[]) =>
  one && other ? Math.hypot(one.x - other.x, one.y - other.y) : 0;

/**
 * What lies under the fingers stays under them, one or two. Points are measured from the middle of the picture's place.
 */
export function viewAfterTouch({ scale, x, y }: View, before: readonly Point[], now: readonly Point[]): View {
  const span = spanOf(before);
  const next = span > 0 ? withinLimits((scale * spanOf(now)) / span) : scale;
  const growth = next / scale;
  return {
    scale: next,
    x: middleOf(now, 'x') - (middleOf(before, 'x') - x) * growth,
    y: middleOf(now, 'y') - (middleOf(before, 'y') - y) * growth,
  };
}
