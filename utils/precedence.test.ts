/*
 * Keeps one awaited piece of work open under fake timers while another ends, and checks that
 * letOthersGoFirst holds back until the open one has failed and a quiet time has passed.
 */
import { expect, test, vi } from 'vitest';
import { goFirst, letOthersGoFirst } from './precedence';

test('what nobody waits for begins when all that was pressed has ended, also with a failure', async () => {
  vi.useFakeTimers();
  const told = vi.fn();
  let fail = (_: Error) => {};
  const pressed = goFirst(new Promise((_, reject) => (fail = reject)));
  const other = goFirst(Promise.resolve('read'));
  void letOthersGoFirst().then(told);
  expect(await other).toBe('read');
  // Well below the 60 seconds after which letOthersGoFirst stops waiting, so it is the open work
  // that holds it back.
  await vi.advanceTimersByTimeAsync(10_000);
  expect(told).not.toHaveBeenCalled();

  fail(new Error('unavailable'));
  await expect(pressed).rejects.toThrow('unavailable');
  await vi.advanceTimersByTimeAsync(1_000);
  expect(told).toHaveBeenCalledOnce();
  vi.useRealTimers();
});
