import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { checkConnection } from './connection';
import { promptly } from './promptly';
import { restartClient } from './restartClient';

vi.mock('./restartClient', () => ({ restartClient: vi.fn() }));
vi.mock('./connection', () => ({ checkConnection: vi.fn() }));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.clearAllMocks();
});

const refused = Object.assign(new Error('refused'), { code: 'permission-denied' });
const lost = Object.assign(new Error('lost'), { code: 'unavailable' });

test.each([
  ['was refused when it was sent again', refused, true, 'stored'],
  ['was refused', refused, false, 'failed'],
  ['failed otherwise', lost, true, 'failed'],
])('a write that %s', async (_case, error, isThere, outcome) => {
  const write = promptly(Promise.reject(error), async () => isThere);
  expect(
    await write.then(
      () => 'stored',
      () => 'failed',
    ),
  ).toBe(outcome);
});

test.each([
  ['a good line', 50, 9_000, 4],
  ['a slow line that needs its time', 2_000, 12_000, null],
  ['a slow line on which the write is lost', 2_000, 60_000, 14],
])('the client begins anew only when the write hangs: %s', async (_line, latency, arrives, begunAnew) => {
  const begin = Date.now();
  let restarted: number | null = null;
  vi.mocked(restartClient).mockImplementation(async () => {
    restarted = Math.round((Date.now() - begin) / 1000);
  });
  vi.mocked(checkConnection).mockImplementation(
    () => new Promise((resolve) => setTimeout(resolve, latency, true)),
  );
  const write = promptly(new Promise((resolve) => setTimeout(resolve, arrives)), async () => true);
  await vi.advanceTimersByTimeAsync(60_000);
  await write;
  expect(restarted).toBe(begunAnew);
});
