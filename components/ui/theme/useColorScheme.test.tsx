/*
 * Exercises the scheme hooks together on one root element, whose class is the state they share.
 * Changes go in through one hook and are read through another, through the event or from the class
 * itself. Fake time carries the clock over its boundaries, and class, timers and stubs are reset
 * around each test because they would otherwise reach the next one.
 */
import { act, render, renderHook } from '@testing-library/react';
import { renderToString } from 'react-dom/server';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useColorScheme } from './useColorScheme';
import { useDarkMode } from './useDarkMode';
import { useTimeBasedTheme } from './useTimeBasedTheme';

const root = document.documentElement;
const Scheme = () => useColorScheme().colorScheme;
/**
 * A component rather than a bare hook call, so that unmounting it runs the effect's clean-up.
 */
const Clock = () => {
  useTimeBasedTheme();
  return null;
};

beforeEach(() => {
  vi.useFakeTimers();
  root.className = '';
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('every instance follows a change made through any other', () => {
  root.className = 'dark'; // as the page's script leaves it
  // Keep `result`, not `result.current`: the latter is replaced at each render, and an early copy
  // would go on showing the old scheme.
  const home = renderHook(useDarkMode).result;
  const bar = renderHook(useColorScheme).result;
  expect([home.current[0], bar.current.colorScheme]).toEqual([true, 'dark']);

  act(() => home.current[1]());
  expect([home.current[0], bar.current.colorScheme, root.className]).toEqual([false, 'light', '']);

  act(() => bar.current.setColorScheme('dark'));
  expect([home.current[0], bar.current.isDark, root.className]).toEqual([true, true, 'dark']);
});

test('each request tells the resolved scheme, also when nothing changes', () => {
  // `matches` is the one field read from the answer, so this is enough to make "system" resolve to
  // dark.
  vi.stubGlobal('matchMedia', () => ({ matches: true }));
  const told: string[] = [];
  const listen = (event: Event) => told.push((event as CustomEvent<string>).detail);
  addEventListener('keldo-colorscheme-change', listen);
  const { setColorScheme } = renderHook(useColorScheme).result.current;
  act(() => setColorScheme('system'));
  act(() => setColorScheme('dark'));
  removeEventListener('keldo-colorscheme-change', listen);
  // The second request finds the class already set and still sends its event.
  expect(told).toEqual(['dark', 'dark']);
});

test('a pre-rendered page is light, whatever the class says', () => {
  root.className = 'dark';
  // Server rendering takes the third argument of `useSyncExternalStore`, which is a constant
  // false, and does not read the class.
  expect(renderToString(<Scheme />)).toBe('light');
});

test('the clock takes over at each boundary and outlives a choice by hand', () => {
  // Dusk is 600 ms away, but the shortest wait is 1000 ms, so the change comes at 22:00:00.400.
  vi.setSystemTime(new Date('2026-12-31T21:59:59.400'));
  const { unmount } = render(<Clock />);
  const { result } = renderHook(useColorScheme);
  expect(result.current.colorScheme).toBe('light');

  act(() => vi.advanceTimersByTime(999));
  expect(result.current.colorScheme).toBe('light');
  act(() => vi.advanceTimersByTime(1));
  expect(result.current.colorScheme).toBe('dark');

  act(() => result.current.setColorScheme('light'));
  // Now 05:00:00.400: a choice by hand does not touch the timer, and nothing overrules it before
  // that fires.
  act(() => vi.advanceTimersByTime(7 * 3_600_000));
  expect(result.current.colorScheme).toBe('light');
  act(() => result.current.setColorScheme('dark'));
  // The timer set at 22:00:00.400 fires at 06:00 and replaces the dark scheme chosen by hand.
  act(() => vi.advanceTimersByTime(3_600_000));
  expect(result.current.colorScheme).toBe('light');

  unmount();
  // A timer left over here would go on setting the scheme after its component is gone.
  expect(vi.getTimerCount()).toBe(0);
});
