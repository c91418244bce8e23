// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useOpponentSearch } from './useOpponentSearch';

/**
 * `vi.mock` is lifted above the imports, so the mock its factory uses has to be hoisted as well.
 */
const search = vi.hoisted(() => vi.fn());
vi.mock('@/services/backend/connection', () => ({ checkConnection: async () => true }));
vi.mock('@/services/chess/tournamentService', () => ({ searchChessOpponents: search }));

/**
 * ' a ' is one letter after trimming, so each test starts below the two needed for a search.
 */
const type = () => renderHook(({ text }) => useOpponentSearch(text, 'me'), { initialProps: { text: ' a ' } });
/**
 * The async form also lets promises settle between timers, and `act` applies the state they set.
 */
const pass = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));

beforeEach(() => {
  vi.useFakeTimers();
  // Drops the calls and answers of the test before, which would otherwise spoil the exact list of
  // calls.
  search.mockReset();
});
afterEach(() => vi.useRealTimers());

test('quick typing asks once, for the last text, and leaves the user out of the answer', async () => {
  search.mockResolvedValue([{ uid: 'me' }, { uid: 'bora' }]);
  const { result, rerender } = type();
  expect(result.current).toBeNull();
  rerender({ text: 'ab' });
  expect(result.current).toMatchObject({ status: 'loading', items: [] });
  // One millisecond short of the pause: the new text must cancel the timer for 'ab' and start a
  // full 400 anew.
  await pass(399);
  rerender({ text: 'abc ' });
  await pass(400);
  expect(search.mock.calls).toEqual([['abc']]);
  expect(result.current).toMatchObject({ status: 'ready', items: [{ uid: 'bora' }] });
});

test('a search that broke off says so, and can be tried again', async () => {
  search.mockRejectedValue(new Error('offline'));
  const { result, rerender } = type();
  rerender({ text: 'ab' });
  await pass(400);
  expect(result.current).toMatchObject({ status: 'failed', items: [] });
  search.mockResolvedValue([{ uid: 'bora' }]);
  act(() => result.current!.reload());
  // Loading shows at once, but the repeated search waits for the pause too.
  expect(result.current).toMatchObject({ status: 'loading' });
  await pass(400);
  expect(result.current).toMatchObject({ status: 'ready', items: [{ uid: 'bora' }] });
});
