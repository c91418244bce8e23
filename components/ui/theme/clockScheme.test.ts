/*
 * Checks at fixed local times which scheme the clock gives and how long it lasts, on both sides of
 * each boundary.
 */
import { expect, test } from 'vitest';
import { clockScheme, untilSchemeChange } from './clockScheme';

const HOUR = 3_600_000;

// At 21:59:59.400 only 600 ms remain, yet the lower bound answers 1000; from 22:00 the next change
// lies on the following day, eight hours on.
test.each([
  ['2026-12-31T05:59:59.999', 'dark', 1000],
  ['2026-12-31T06:00:00.000', 'light', 16 * HOUR],
  ['2026-12-31T21:59:59.400', 'light', 1000],
  ['2026-12-31T22:00:00.000', 'dark', 8 * HOUR],
  ['2026-12-31T00:30:00.000', 'dark', 5.5 * HOUR],
])('at %s the scheme is %s, the next change in %d ms', (time, scheme, delay) => {
  // A time without an offset is read as local, so `getHours()` gives the hour written in the
  // table.
  const now = new Date(time);
  expect(clockScheme(now.getHours())).toBe(scheme);
  expect(untilSchemeChange(now)).toBe(delay);
});
