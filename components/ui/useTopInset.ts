import { useLayoutEffect } from 'react';

const TITLE_BAR = '36px';

/** Called once, by the root layout: leaves room for the title bar that the desktop program draws. */
export function useTopInset() {
  useLayoutEffect(() => {
    if ('keldoDesktop' in window) document.documentElement.style.setProperty('--top-inset', TITLE_BAR);
  }, []);
}
