// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { useLevelRise } from './useLevelRise';

test('a rise waits for the end of the tour, and two that nobody has seen are one', () => {
  const start: { level?: number; isTouring: boolean } = { isTouring: false };
  const { result, rerender } = renderHook(({ level, isTouring }) => useLevelRise(level, isTouring), {
    initialProps: start,
  });
  const rise = () => result.current[0];
  // The first known level only sets the start: from undefined to 1 is no rise.
  rerender({ level: 1, isTouring: false });
  // During the tour level 2 is not noted, so 1 remains the last one seen.
  rerender({ level: 2, isTouring: true });
  expect(rise()).toBeNull();
  rerender({ level: 2, isTouring: false });
  // The rise from 1 to 2 is still there and lends its old level to the new one.
  rerender({ level: 3, isTouring: false });
  expect(rise()).toEqual({ oldLevel: 1, newLevel: 3 });
  act(() => result.current[1]());
  rerender({ level: 3, isTouring: false });
  expect(rise()).toBeNull();
});
