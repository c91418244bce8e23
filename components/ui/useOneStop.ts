import { type FocusEvent, type KeyboardEvent, useEffect, useRef } from 'react';
import { walkStops } from './walkStops';

/** Some stand there in other windows only. */
const stopsIn = (group: HTMLElement) =>
  [...group.querySelectorAll<HTMLElement>('a[href], button:enabled')].filter(
    (stop) => stop.checkVisibility?.() ?? true,
  );

/**
 * Makes buttons that stand together one Tab stop, with arrow keys inside: spread it on the `toolbar` around them. Tab
 * leads to the one that had the focus last, at first to the first.
 */
export function useOneStop<Group extends HTMLElement>() {
  const ref = useRef<Group>(null);
  const last = useRef<HTMLElement>(null);
  const keepOneStop = () => {
    const stops = ref.current ? stopsIn(ref.current) : [];
    const current = stops.find((stop) => stop === last.current) ?? stops[0];
    for (const stop of stops) stop.tabIndex = stop === current ? 0 : -1;
  };
  useEffect(keepOneStop); // other buttons may have come
  return {
    ref,
    onFocus({ target }: FocusEvent<HTMLElement>) {
      last.current = target;
      keepOneStop();
    },
    onKeyDown: (event: KeyboardEvent<HTMLElement>) =>
      walkStops(event, stopsIn(event.currentTarget), 'across'),
  };
}
