/*
 * Pins the edges of exam durations, the clock text and the download estimate, including values
 * that fall back to 45 minutes.
 */
import { expect, test } from 'vitest';
import { downloadProgress } from './downloadProgress';
import { clockText, fullTimeOf, minutesOf } from './examTime';

test.each([
  ['30', 1_800_000],
  [60, 3_600_000],
  [0, 2_700_000],
  ['', 2_700_000],
  ['uzun', 2_700_000],
  [undefined, 2_700_000],
])('a duration of %j gives %d ms', (duration, ms) => {
  expect(fullTimeOf(minutesOf(duration))).toBe(ms);
});

test.each([
  [2_700_000, '0:45:00'],
  [5_405_000, '1:30:05'],
  [0, '00:00:00'],
])('%d ms on the clock', (ms, text) => {
  expect(clockText(ms)).toBe(text);
});

// At exactly 500 ms there is no estimate yet. With 10 bytes in a second, 990 remain for 99
// seconds, which rounds up to 2 minutes.
test.each([
  [420, 500, { percent: 42 }],
  [420, 1000, { percent: 42, timeLeft: '2 sn' }],
  [10, 1000, { percent: 1, timeLeft: '2 dk' }],
  [0, 1000, { percent: 0 }],
])('%d of 1000 bytes after %d ms', (received, elapsed, progress) => {
  expect(downloadProgress(received, 1000, elapsed)).toEqual(progress);
});
