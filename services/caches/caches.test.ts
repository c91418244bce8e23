// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';
import { getCachedOrFetch, shouldRunThrottled, writeCached } from './timedCache';

beforeEach(() => {
  localStorage.clear();
  vi.resetModules();
});

test('what another version left behind does not reach the cards', async () => {
  const now = Date.now();
  localStorage.setItem(
    '@keldo_logo_cache_2',
    JSON.stringify({
      a: { url: 'https://a', ts: now - 8 * 86_400_000 },
      b: { url: null, ts: now },
      c: 'https://c',
      d: { url: 7, ts: now },
    }),
  );
  localStorage.setItem(
    '@keldo_vessel_cache_1',
    JSON.stringify({ s: 'https://s', t: 7, u: null, v: 'file:///v' }),
  );
  const logos = await import('@/services/company/logoCache');
  const vessels = await import('./vesselCache');
  await Promise.all([logos.initLogoCache(), vessels.initVesselCache()]);
  expect(['a', 'b', 'c', 'd'].map(logos.getCachedLogo)).toEqual(['https://a', null, undefined, undefined]);
  expect(['a', 'b', 'c'].map((id) => logos.isLogoFresh(id))).toEqual([false, true, false]);
  expect(['s', 't', 'u', 'v'].map(vessels.getCachedVesselPhoto)).toEqual([
    'https://s',
    undefined,
    undefined,
    null,
  ]);
});

test('a value is fetched again when it is old, and kept when that fails', async () => {
  const fetchValue = vi.fn(async () => 'new');
  await writeCached('k', 'old');
  expect(await getCachedOrFetch('k', 1000, fetchValue)).toBe('old');
  expect(fetchValue).not.toHaveBeenCalled();
  fetchValue.mockRejectedValueOnce(new Error());
  expect(await getCachedOrFetch('k', 0, fetchValue)).toBe('old');
  expect(await getCachedOrFetch('k', 0, fetchValue)).toBe('new');
});

test('work runs once per period; an unreadable stamp is none', async () => {
  localStorage.setItem('stamp', 'dün');
  expect(await shouldRunThrottled('stamp', 1000)).toBe(true);
  expect(await shouldRunThrottled('stamp', 1000)).toBe(false);
});
