import { expect, test } from 'vitest';
import { formatMoveTime, formatRoundDuration, isFastTempo, MOVE_TIME_LIMIT_OPTIONS } from './tempo';
import { formatRemaining, turnEndsAt } from './turnClock';

test.each([
  [1 / 120, '30 sn'],
  [1 / 60, '1 dk'],
  [1 / 20, '3 dk'],
  [1, '1 saat'],
  [1.5, '1.5 saat'],
  [24, '1 gün'],
  [36, '36 saat'],
  [48, '2 gün'],
])('%d hours for a move: %s', (hours, text) => expect(formatMoveTime(hours)).toBe(text));

test.each([
  [1 / 48, '30 dk'],
  [1 / 24, '1 saat'],
  [1 / 8, '3 saat'],
  [1, '1 gün'],
])('%d days for a round: %s', (days, text) => expect(formatRoundDuration(days)).toBe(text));

test('an hour for a move is no live game', () => {
  expect(isFastTempo(1)).toBe(false);
  expect(MOVE_TIME_LIMIT_OPTIONS.every(isFastTempo)).toBe(true);
});

test.each([
  [-1, 'süre doldu'],
  [0, 'süre doldu'],
  [59_999, '0:59'],
  [245_000, '4:05'],
  [3_599_999, '59:59'],
  [3_600_000, '1 sa 0 dk'],
  [90_061_000, '25 sa 1 dk'],
])('%d ms left: %s', (left, text) => expect(formatRemaining(left)).toBe(text));

test('the clock runs from the confirmed move on', () => {
  const moveTimeLimitHours = 1 / 30;
  expect(turnEndsAt({ lastMoveAt: null, moveTimeLimitHours })).toBeNull();
  expect(turnEndsAt({ lastMoveAt: { seconds: 60, nanoseconds: 0 }, moveTimeLimitHours })).toBe(180_000);
});
