// @vitest-environment jsdom
import { renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useCountdown } from './useCountdown';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

test('a hidden tab makes up for its minute, a device that has slept does not', () => {
  let passed = 0;
  renderHook(() =>
    useCountdown(true, (ms) => {
      passed += ms;
    }),
  );
  // Moves the clock ahead without firing timers, then lets one tick run, which sees the whole gap.
  // 60,000 ms stays under the limit of 65,000 and counts in full; three hours exceed it and count
  // as one second.
  const wakeAfter = (ms: number) => {
    vi.setSystemTime(Date.now() + ms - 1000);
    vi.advanceTimersByTime(1000);
  };
  wakeAfter(60_000);
  expect(passed).toBe(60_000);
  wakeAfter(3 * 3_600_000);
  expect(passed).toBe(61_000);
  wakeAfter(1000);
  expect(passed).toBe(62_000);
});
