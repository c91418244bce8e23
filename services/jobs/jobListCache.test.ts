import { Timestamp } from 'firebase/firestore';
import { expect, test } from 'vitest';
import { readTime } from '@/utils/dates/readTime';
import { formatCacheAge, loadJobsFromCache, saveJobsToCache } from './jobListCache';

const MINUTE = 60_000;
test.each([
  [59_000, 'az önce'],
  [59 * MINUTE, '59 dk önce'],
  [60 * MINUTE, '1 saat önce'],
  [24 * 60 * MINUTE - 1, '23 saat önce'],
  [24 * 60 * MINUTE, '1 gün önce'],
])('%i ms', (age, text) => {
  expect(formatCacheAge(1e12, 1e12 + age)).toBe(text);
});

test('a stored list comes back with the time of its storing', async () => {
  expect(await loadJobsFromCache()).toEqual({ jobs: [], savedAt: null });
  const before = Date.now();
  await saveJobsToCache([{ id: 'a', title: 'Aşçı', createdAt: new Timestamp(1_700_000_000, 0) }]);
  const { jobs, savedAt } = await loadJobsFromCache();
  expect(savedAt).toBeGreaterThanOrEqual(before);
  expect(readTime(jobs[0]?.createdAt)).toBe(1_700_000_000_000);
});
