import { pause } from './pause';

/** Milliseconds. Between two steps of one thing nobody seems to wait for a moment. */
const QUIET = 500;
const LONGEST = 60_000;

let awaited = 0;
let last = Number.NEGATIVE_INFINITY;

/** For what somebody has pressed, or looks at an empty screen for. */
export async function goFirst<Result>(work: Promise<Result>): Promise<Result> {
  awaited++;
  try {
    return await work;
  } finally {
    awaited--;
    last = performance.now();
  }
}

/**
 * For what the backend is only told, as points and logs: on a slow line each request takes its time from those that
 * somebody waits for. Not for anything within them.
 */
export async function letOthersGoFirst() {
  const end = performance.now() + LONGEST;
  while ((awaited > 0 || performance.now() - last < QUIET) && performance.now() < end) await pause(QUIET / 2);
}
