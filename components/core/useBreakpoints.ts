import { useSyncExternalStore } from 'react';
import { windowWidth } from '@/components/ui/windowWidth';

const TABLET = 768;
const DESKTOP = 1024;
const PHONE_WIDTH = 390; // of the markup written at build time

let measured: number | undefined;

/** Measured only when the window changes: asking for its width makes the browser lay the page out at once. */
function readWidth() {
  if (measured === undefined) {
    measured = windowWidth();
    addEventListener('resize', () => {
      measured = windowWidth();
    });
  }
  return measured;
}

function subscribe(listener: () => void) {
  addEventListener('resize', listener);
  return () => removeEventListener('resize', listener);
}

/** The class of the window, and its width in pixels. Draws anew with every pixel; see `useIsDesktop`. */
export function useBreakpoints() {
  const width = useSyncExternalStore(subscribe, readWidth, () => PHONE_WIDTH);
  return {
    isMobile: width < TABLET,
    isTablet: width >= TABLET && width < DESKTOP,
    isDesktop: width >= DESKTOP,
    width,
  };
}

/** For whoever holds whole screens: draws anew only when the answer changes. */
export const useIsDesktop = () =>
  useSyncExternalStore(
    subscribe,
    () => readWidth() >= DESKTOP,
    () => false,
  );

const never = () => () => {};

/** While the page takes over markup written at build time, which has to fit windows of every width. */
export const useIsTakingOver = () =>
  useSyncExternalStore(
    never,
    () => false,
    () => true,
  );
