// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useTimeLeft } from './useTimeLeft';

// Time starts at 0, the very moment of `begun`, so the whole limit is left at first.
beforeEach(() => vi.useFakeTimers({ now: 0 }));
afterEach(() => vi.useRealTimers());

const MINUTE = 60_000;
const begun = { seconds: 0, nanoseconds: 0 };

test('a clock goes by minutes, in its last hour by seconds, and stops at its end', () => {
  // 61/60 of an hour is 61 minutes, one more than the last hour, so both paces occur.
  const game = { status: 'active' as const, lastMoveAt: begun, moveTimeLimitHours: 61 / 60 };
  const { result } = renderHook(() => useTimeLeft(game));
  const after = (milliseconds: number) => {
    act(() => vi.advanceTimersByTime(milliseconds));
    return result.current;
  };
  // One millisecond short of a minute nothing is drawn anew, and the first value still stands.
  expect(after(MINUTE - 1)).toBe(61 * MINUTE);
  expect(after(1)).toBe(60 * MINUTE);
  expect(after(MINUTE)).toBe(59 * MINUTE);
  expect(after(1000)).toBe(59 * MINUTE - 1000);
  expect(after(60 * MINUTE)).toBeLessThanOrEqual(0);
  // A clock that has run out must not leave a timer behind.
  expect(vi.getTimerCount()).toBe(0);
});

test('no clock runs before a move is confirmed, nor in a game that is over', () => {
  const timeLeft = (status: 'active' | 'finished', lastMoveAt: typeof begun | null) =>
    renderHook(() => useTimeLeft({ status, lastMoveAt, moveTimeLimitHours: 1 })).result.current;
  expect([timeLeft('active', null), timeLeft('finished', begun)]).toEqual([null, null]);
});
