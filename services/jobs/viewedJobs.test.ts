// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';

const storeViewedJobs = vi.fn(async () => {});
vi.mock('./storeViewedJobs', () => ({ storeViewedJobs }));

const ids = (from: number, to: number) => Array.from({ length: to - from }, (_, at) => `job${from + at}`);
const stored = () => JSON.parse(localStorage.getItem('keldo_viewed_jobs') ?? 'null');
const restart = () => {
  vi.resetModules();
  return import('./viewedJobs');
};

beforeEach(() => {
  localStorage.clear();
  storeViewedJobs.mockClear();
});

test('what is seen is written once, at the latest 15 seconds after the first', async () => {
  const jobs = await restart();
  vi.useFakeTimers();
  jobs.markJobViewed('a');
  vi.advanceTimersByTime(14_000);
  for (const id of ['b', 'a', '']) jobs.markJobViewed(id);
  expect(stored()).toBeNull();
  vi.advanceTimersByTime(1000);
  vi.useRealTimers();
  expect(stored()).toEqual(['a', 'b']);
  await vi.waitFor(() => expect(storeViewedJobs.mock.calls).toEqual([[{ added: ['a', 'b'] }]]));

  localStorage.clear();
  jobs.flushViewedJobs();
  expect(stored()).toBeNull();
});

test('the newest 500 stay, here and in the account', async () => {
  const jobs = await restart();
  for (const id of ids(0, 501)) jobs.markJobViewed(id);
  jobs.flushViewedJobs();
  expect(jobs.hasViewedJob('job0')).toBe(false);
  await vi.waitFor(() => expect(storeViewedJobs).toHaveBeenCalledWith({ all: ids(1, 501) }));

  jobs.syncCloudViewedJobs(ids(1000, 1600));
  expect(['job1099', 'job1100', 'job1599'].map(jobs.hasViewedJob)).toEqual([false, true, true]);
  expect((await restart()).hasViewedJob('job500')).toBe(true);
});

test('what a closed page could not send goes with the next visit', async () => {
  localStorage.setItem('keldo_viewed_jobs', '["a","b"]');
  const jobs = await restart();
  jobs.syncCloudViewedJobs(['b', 'c']);
  jobs.flushViewedJobs();
  await vi.waitFor(() => expect(storeViewedJobs.mock.calls).toEqual([[{ added: ['a'] }]]));
});

test('an unreadable copy counts as empty', async () => {
  localStorage.setItem('keldo_viewed_jobs', '{"a":1}');
  expect((await restart()).hasViewedJob('a')).toBe(false);
});
