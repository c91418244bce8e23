import { useSyncExternalStore } from 'react';

const SMALLEST_KEYBOARD = 120; // pixels; less than that is a toolbar of the browser

let height = 0;

function subscribe(listener: () => void) {
  const seen = globalThis.visualViewport;
  if (!seen) return () => {};
  // An on-screen keyboard takes its room from the part of the page that one sees, not from the page.
  const measure = () => {
    const covered = Math.round(innerHeight - seen.height * seen.scale);
    height = covered > SMALLEST_KEYBOARD ? covered : 0;
    listener();
  };
  seen.addEventListener('resize', measure);
  return () => seen.removeEventListener('resize', measure);
}

/** Of the on-screen keyboard, in pixels; 0 while it is away. */
export const useKeyboardHeight = () =>
  useSyncExternalStore(
    subscribe,
    () => height,
    () => 0,
  );
