const USUAL_TEXT = 16;

/** The window's width in pixels as layouts count it: for readers of larger text it holds less (build/textInRem.ts). */
export const windowWidth = () =>
  (innerWidth * USUAL_TEXT) /
  (Number.parseFloat(getComputedStyle(document.documentElement).fontSize) || USUAL_TEXT);
