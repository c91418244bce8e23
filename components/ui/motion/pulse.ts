import { prefersCalm } from './calm';

/**
 * Lets an element pulse until the returned function is called; it finds back to rest from where it stands. `rest` may be
 * left out for one that is invisible then.
 */
export function pulse(
  element: Element | null,
  frames: PropertyIndexedKeyframes,
  timing: KeyframeAnimationOptions,
  rest: PropertyIndexedKeyframes = Object.fromEntries(Object.keys(frames).map((property) => [property, 0])),
  fade = 200,
) {
  if (!element || prefersCalm()) return () => {};
  const running = element.animate(frames, timing);
  return () => {
    element.animate(rest, fade).onfinish = () => running.cancel();
  };
}
