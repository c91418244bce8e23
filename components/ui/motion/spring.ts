export type Spring = { damping: number; stiffness: number; mass?: number };

const STEP = 0.025; // seconds between two points of the curve
const REST = 0.005; // of the way: the swing that nobody sees any more

/**
 * A spring that swings, as duration and easing for CSS and `animate`. The browser then moves it off the main
 * thread, and no page waits for an animation library before its first paint.
 */
export function spring({ damping, stiffness, mass = 1 }: Spring) {
  const decay = damping / (2 * mass);
  const swing = Math.sqrt(stiffness / mass - decay ** 2);
  const at = (time: number) =>
    1 - Math.exp(-decay * time) * (Math.cos(swing * time) + (decay / swing) * Math.sin(swing * time));
  const steps = Math.ceil(-Math.log(REST) / decay / STEP);
  const points = Array.from({ length: steps }, (_, step) => Number(at(step * STEP).toFixed(3)));
  return { duration: Math.round(steps * STEP * 1000), easing: `linear(${[...points, 1].join()})` };
}

/** For the `transition` of a style. */
export function springTransition(property: string, values: Spring) {
  const { duration, easing } = spring(values);
  return `${property} ${duration}ms ${easing}`;
}
