import { isDesktopShell } from './keldoDesktop';

const TITLE_BAR_HEIGHT = 36;

/** Tells every layer fixed to the top of the window (`--top-inset`) where the desktop program's title bar ends. */
export function applyTopInset() {
  if (isDesktopShell()) document.documentElement.style.setProperty('--title-bar', `${TITLE_BAR_HEIGHT}px`);
}
