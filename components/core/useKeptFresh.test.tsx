import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useKeptFresh } from './useKeptFresh';

beforeEach(() => vi.useFakeTimers({ now: 0 }));
afterEach(() => vi.useRealTimers());

const LIFETIME = 1000;
const comeBack = (after: number) =>
  act(() => {
    vi.advanceTimersByTime(after);
    document.dispatchEvent(new Event('visibilitychange'));
  });

test('what is shown again is asked for anew when it is old, and always when there was nothing', () => {
  const ask = vi.fn();
  const { rerender } = renderHook(({ answer }) => useKeptFresh(answer, ask, LIFETIME), {
    initialProps: { answer: ['a'] },
  });
  comeBack(LIFETIME - 1);
  expect(ask).not.toHaveBeenCalled();
  comeBack(1);
  comeBack(1); // the answer is on its way
  expect(ask).toHaveBeenCalledTimes(1);
  rerender({ answer: [] });
  comeBack(1);
  expect(ask).toHaveBeenCalledTimes(2);
});
