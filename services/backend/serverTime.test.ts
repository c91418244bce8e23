// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { askServerTime, serverNow, useServerTime } from './serverTime';

const MINUTE = 60_000;
const server = vi.hoisted(() => ({ tell: (_offset: number) => {}, reconnect: vi.fn() }));
vi.mock('./serverOffset', () => ({
  followServerOffset: (tell: (offset: number) => void) => {
    server.tell = tell;
  },
  reconnect: server.reconnect,
}));
beforeEach(() => vi.useFakeTimers({ now: 0 }));
afterEach(() => vi.useRealTimers());

test('a wrong clock is put right as soon as the server has told its time, and asked about when it jumps', async () => {
  const { result } = renderHook(() => useServerTime()());
  const asked = askServerTime();
  await vi.advanceTimersByTimeAsync(MINUTE);
  expect(await asked).toBeLessThanOrEqual(MINUTE); // nobody waits for ever: the device's own time has to do
  act(() => server.tell(5 * MINUTE));
  expect(result.current).toBe(6 * MINUTE);
  expect(await askServerTime()).toBe(6 * MINUTE);

  expect(server.reconnect).not.toHaveBeenCalled();
  vi.setSystemTime(MINUTE + 5 * MINUTE); // somebody sets the device's clock right
  serverNow();
  serverNow();
  expect(server.reconnect).toHaveBeenCalledOnce();
  server.tell(0);
  expect(serverNow()).toBe(6 * MINUTE);
});
