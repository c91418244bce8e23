import { useRef } from 'react';

/** A second press on the same spot comes this late, in milliseconds. */
export const DOUBLE_PRESS = 350;

/**
 * For a button that means something else after a press, or gives its place to that of the next row: of a double press
 * only the first counts.
 */
export function useFirstPress() {
  const last = useRef(-DOUBLE_PRESS);
  // By the time of the press itself: a slow device may get to the second one long after it.
  return (act: () => unknown) => (event?: { timeStamp: number }) => {
    const now = event?.timeStamp ?? performance.now();
    const isSecond = now - last.current < DOUBLE_PRESS;
    last.current = now;
    if (!isSecond) act();
  };
}
