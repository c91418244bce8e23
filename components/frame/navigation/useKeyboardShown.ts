import { useSyncExternalStore } from 'react';

const SMALLEST_KEYBOARD = 120; // pixels; less than that is a toolbar of the browser

let shown = false;

function subscribe(listener: () => void) {
  const seen = globalThis.visualViewport;
  if (!seen) return () => {};
  // An on-screen keyboard takes its room from the part of the page that one sees, not from the page.
  const measure = () => {
    shown = innerHeight - seen.height * seen.scale > SMALLEST_KEYBOARD;
    listener();
  };
  seen.addEventListener('resize', measure);
  return () => seen.removeEventListener('resize', measure);
}

export const useKeyboardShown = () =>
  useSyncExternalStore(
    subscribe,
    () => shown,
    () => false,
  );
