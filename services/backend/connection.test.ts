// @vitest-environment jsdom
import { afterEach, expect, test, vi } from 'vitest';
import { checkConnection, isConnected, subscribeConnection } from './connection';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('only the backend decides: not the browser, and not one broken question', async () => {
  vi.useFakeTimers();
  const ask = vi.fn(async () => new Response());
  vi.stubGlobal('fetch', ask);
  const reports: boolean[] = [];
  const stop = subscribeConnection((connected) => reports.push(connected));
  await vi.advanceTimersByTimeAsync(0);

  dispatchEvent(new Event('offline'));
  ask.mockRejectedValueOnce(new TypeError('network changed'));
  await vi.advanceTimersByTimeAsync(0);
  expect(isConnected()).toBe(true);

  ask.mockRejectedValue(new TypeError('refused'));
  await vi.advanceTimersByTimeAsync(30_000);
  expect(reports).toEqual([false]);
  ask.mockImplementation(async () => new Response());
  await vi.advanceTimersByTimeAsync(3_000);
  expect(reports).toEqual([false, true]);

  stop();
  ask.mockClear();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(ask).not.toHaveBeenCalled();
});

test('an answer that comes late does not undo a newer one', async () => {
  let answerLate = () => {};
  const late = new Promise<Response>((resolve) => {
    answerLate = () => resolve(new Response());
  });
  const ask = vi.fn<() => Promise<Response>>().mockRejectedValue(new TypeError('refused'));
  vi.stubGlobal('fetch', ask.mockReturnValueOnce(late));
  const first = checkConnection();
  await checkConnection();
  answerLate();
  await first;
  expect(isConnected()).toBe(false);
});
