/*
 * Checks that either answer is stored, reported once and closes the bar for later mounts, even
 * when storage refuses the write.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import CookieBanner from './CookieBanner';

const KEY = 'keldo_cookie_consent';
beforeEach(() => localStorage.clear());
afterEach(() => vi.restoreAllMocks());

const bar = () => screen.queryByRole('region');

test.each([
  ['Kabul Et', 'true'],
  ['Reddet', 'false'],
])('"%s" is kept, told and final', (button, stored) => {
  // A stored value other than 'true' or 'false' must count as unanswered, or the bar would not
  // appear and there would be no button to click.
  localStorage.setItem(KEY, 'yes'); // not an answer
  const told = vi.fn();
  const { unmount } = render(<CookieBanner onConsentChange={told} />);
  fireEvent.click(screen.getByRole('button', { name: button }));
  expect(localStorage.getItem(KEY)).toBe(stored);
  expect(told.mock.calls).toEqual([[stored === 'true']]);
  expect(bar()).toBeNull();

  unmount();
  render(<CookieBanner />);
  expect(bar()).toBeNull();
});

test('where the browser stores nothing, an answer holds until the page is left', () => {
  // With setItem throwing and the first component unmounted, the second render can only know the
  // answer from memory outside the component.
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('refused');
  });
  const told = vi.fn();
  const { unmount } = render(<CookieBanner onConsentChange={told} />);
  fireEvent.click(screen.getByRole('button', { name: 'Kabul Et' }));
  expect(told).toHaveBeenCalledWith(true);
  unmount();
  render(<CookieBanner />);
  expect(bar()).toBeNull();
});
