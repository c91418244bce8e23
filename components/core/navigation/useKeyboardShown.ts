import { useSyncExternalStore } from 'react';

const SMALLEST_KEYBOARD = 120; // pixels; less than that is a toolbar of the browser

function subscribe(listener: () => void) {
  const seen = globalThis.visualViewport;
  seen?.addEventListener('resize', listener);
  return () => seen?.removeEventListener('resize', listener);
}

/** An on-screen keyboard takes its room from the part of the page that one sees, not from the page. */
function isKeyboardShown() {
  const seen = globalThis.visualViewport;
  return !!seen && innerHeight - seen.height * seen.scale > SMALLEST_KEYBOARD;
}

export const useKeyboardShown = () => useSyncExternalStore(subscribe, isKeyboardShown, () => false);
