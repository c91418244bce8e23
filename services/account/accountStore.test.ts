import { expect, test, vi } from 'vitest';
import { takeLeave } from './accountStore';

const written = vi.hoisted(() => ({ all: Promise.resolve() }));
vi.mock('@/services/backend/db', () => ({ db: {} }));
vi.mock('firebase/firestore', () => ({
  waitForPendingWrites: () => written.all,
  runTransaction: () => new Promise(() => {}),
  serverTimestamp: () => 'now',
}));

test.each([
  ['everything has arrived', Promise.resolve(), 2_000, true],
  ['something waits', new Promise<void>(() => {}), 10_000, false],
])('signing out does not wait long for a backend that never answers: %s', async (_, all, ms, answer) => {
  written.all = all;
  vi.useFakeTimers();
  const leaving = takeLeave('ada');
  await vi.advanceTimersByTimeAsync(ms);
  vi.useRealTimers();
  expect(await leaving).toBe(answer);
});
