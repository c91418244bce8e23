import { prefersCalm } from './calm';

const FADE = 200;

/** Lets an element that is invisible at rest pulse until the returned function is called; it fades from where it stands. */
export function pulse(
  element: Element | null,
  frames: PropertyIndexedKeyframes,
  timing: KeyframeAnimationOptions,
) {
  if (!element || prefersCalm()) return () => {};
  const running = element.animate(frames, timing);
  return () => {
    const still = Object.fromEntries(Object.keys(frames).map((property) => [property, 0]));
    element.animate(still, FADE).onfinish = () => running.cancel();
  };
}
