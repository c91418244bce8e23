/*
 * Drives a typing signal on a fake clock and checks which notices it sends and when.
 */
import { expect, test, vi } from 'vitest';
import { TypingSignal } from './TypingSignal';

test('typing is told when it begins, now and then while it lasts, and when it ends', () => {
  vi.useFakeTimers();
  const told: [boolean, number][] = [];
  const start = Date.now();
  const signal = new TypingSignal((isTyping) => told.push([isTyping, Date.now() - start]), 300);
  for (let letter = 0; letter < 50; letter++) {
    signal.change('a'.repeat(letter + 1));
    vi.advanceTimersByTime(letter ? 100 : 300);
  }
  vi.advanceTimersByTime(5_000);
  // The last letter falls at 5,100 ms, so the default pause of 2,000 ms ends the signal at 7,100.
  expect(told).toEqual([
    [true, 300],
    [true, 3_300],
    [false, 7_100],
  ]);
  signal.change('a');
  signal.change(' ');
  vi.advanceTimersByTime(5_000);
  expect(told).toHaveLength(3);
  vi.useRealTimers();
});
