// @vitest-environment jsdom
import { FirebaseError } from 'firebase/app';
import { doc, type Transaction } from 'firebase/firestore';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { signedInAs } from '@/tests/support/signedInPage';

const PLACE = 'users/seafarer/news_preferences/config';
const backend = signedInAs('seafarer');
let save: (step: (transaction: Transaction) => Promise<unknown>) => Promise<unknown>;
let place: ReturnType<typeof doc>;

beforeAll(async () => {
  const { transact } = await import('./transact');
  save = (step) => transact(step, { maxAttempts: 2 });
  place = doc((await import('./db')).db, PLACE);
});
beforeEach(async () => void (await backend().admin.db.doc(PLACE).set({ count: 0 })));

const countUp = async (transaction: Transaction) => {
  const count: number = (await transaction.get(place)).get('count');
  transaction.set(place, { count: count + 1 });
};
const setToFive = async (transaction: Transaction) => void transaction.set(place, { count: 5 });
const stored = async () => (await backend().admin.db.doc(PLACE).get()).get('count');

test('two writers at once: both land', async () => {
  await Promise.all([save(countUp), save(countUp)]);
  expect(await stored()).toBe(2);
});

test('a save ends when the sign-in cannot be renewed, and the next one arrives', async () => {
  const lost = new FirebaseError('auth/network-request-failed', 'lost');
  const { auth } = await import('./auth');
  const renewal = vi.spyOn(auth.currentUser!, 'getIdToken').mockRejectedValue(lost);
  await expect(save(countUp)).rejects.toBe(lost);
  await expect(save(setToFive)).rejects.toBe(lost);
  renewal.mockRestore();
  await save(countUp);
  expect(await stored()).toBe(1);
});

test('a passing failure is tried again, what the step itself refuses is not', async () => {
  const failures: Error[] = [new FirebaseError('unavailable', 'busy'), new Error('refused')];
  const step = vi.fn(async () => Promise.reject(failures.shift()));
  await expect(save(step)).rejects.toThrow('refused');
  expect(step).toHaveBeenCalledTimes(2);
});

test('a save that the line has swallowed ends, and does not arrive after all', async () => {
  const { auth } = await import('./auth');
  const token = await auth.currentUser!.getIdToken();
  let answer = () => {};
  const late = new Promise<string>((resolve) => {
    answer = () => resolve(token);
  });
  vi.spyOn(auth.currentUser!, 'getIdToken').mockReturnValue(late);
  vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('lost'));
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const ended = expect(save(countUp)).rejects.toThrow('network unavailable');
  await vi.advanceTimersByTimeAsync(10_000);
  await ended;
  vi.useRealTimers();
  vi.restoreAllMocks();
  answer();
  await save(countUp);
  expect(await stored()).toBe(1);
});
