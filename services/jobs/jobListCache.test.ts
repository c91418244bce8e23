import { expect, test } from 'vitest';
import { formatCacheAge, loadJobsFromCache } from './jobListCache';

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

test('nothing stored is an empty list without a time', async () => {
  expect(await loadJobsFromCache()).toEqual({ jobs: [], savedAt: null });
});
