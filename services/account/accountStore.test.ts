import { expect, test, vi } from 'vitest';
import { takeLeave } from './accountStore';

const store = vi.hoisted(() => ({ written: Promise.resolve(), answer: Promise.resolve() }));
vi.mock('@/services/backend/db', () => ({ db: {} }));
vi.mock('@/services/backend/transact', () => ({ transact: () => new Promise(() => {}) }));
vi.mock('firebase/firestore', () => ({
  doc: () => ({}),
  getDocFromCache: () => store.answer,
  waitForPendingWrites: () => store.written,
  serverTimestamp: () => 'now',
}));

const never = new Promise<void>(() => {});

test.each([
  ['everything has arrived', { written: Promise.resolve(), answer: Promise.resolve() }, 2_000, true],
  ['something waits', { written: never, answer: Promise.resolve() }, 10_000, false],
  ['another page holds the store', { written: never, answer: never }, 10_000, true],
])('signing out does not wait long for a backend that never answers: %s', async (_, state, ms, answer) => {
  Object.assign(store, state);
  vi.useFakeTimers();
  const leaving = takeLeave('ada');
  await vi.advanceTimersByTimeAsync(ms);
  vi.useRealTimers();
  expect(await leaving).toBe(answer);
});
