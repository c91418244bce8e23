import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import AndroidInstallBanner from './AndroidInstallBanner';
import IosInstallBanner from './IosInstallBanner';

vi.mock('@/services/settings', async (load) => {
  const settings = await load<typeof import('@/services/settings')>();
  return { ...settings, addresses: { ...settings.addresses, appStore: 'https://store.example/keldo' } };
});

const ANDROID = 'Mozilla/5.0 (Linux; Android 14; Pixel 8)';
const IPHONE = 'Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X)';
const DAYS = 24 * 60 * 60 * 1000;

const visitWith = (userAgent: string) => vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(userAgent);
const card = () => screen.queryByRole('complementary', { hidden: true });
const pass = (time: number) => act(() => vi.advanceTimersByTime(time));

beforeEach(() => {
  localStorage.clear();
  vi.useFakeTimers({ now: new Date('2026-12-31T12:00:00Z') });
  vi.stubGlobal('matchMedia', () => ({ matches: false }));
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

test.each([
  [null, true],
  ['abc', true],
  ['-5', true],
  [String(Date.parse('2026-12-31T12:00:00Z') - 3 * DAYS + 1), false],
  [String(Date.parse('2026-12-31T12:00:00Z') - 3 * DAYS), true],
])('Android card with the closing time %s: shown %s', (closedAt, shown) => {
  visitWith(ANDROID);
  if (closedAt) localStorage.setItem('keldoAppBannerDismissed', closedAt);
  render(<AndroidInstallBanner />);
  expect(card() !== null).toBe(shown);
});

test('a closed card slides away and is remembered', () => {
  visitWith(ANDROID);
  render(<AndroidInstallBanner />);
  expect(card()?.hasAttribute('inert')).toBe(true);
  pass(600);
  fireEvent.click(screen.getByRole('button', { name: 'Kapat' }));
  expect(card()).not.toBeNull();
  pass(400);
  expect(card()).toBeNull();
  expect(localStorage.getItem('keldoAppBannerDismissed')).toBe(String(Date.now() - 400));
});

test('the iOS card waits for the cookie answer, but not for ever', () => {
  visitWith(IPHONE);
  const first = render(<IosInstallBanner />);
  pass(5000);
  expect(card()).toBeNull();
  localStorage.setItem('keldo_cookie_consent', 'false');
  pass(800);
  expect(card()).not.toBeNull();
  first.unmount();

  localStorage.clear();
  render(<IosInstallBanner />);
  pass(120_000);
  localStorage.setItem('keldo_cookie_consent', 'true');
  pass(5000);
  expect(card()).toBeNull();
  expect(vi.getTimerCount()).toBe(0);
});
