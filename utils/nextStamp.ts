let last = 0;

/** The time in milliseconds, but never the same twice on this page: names of files are made of it. */
export function nextStamp(): number {
  last = Math.max(Date.now(), last + 1);
  return last;
}
