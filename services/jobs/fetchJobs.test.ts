// @vitest-environment jsdom
import { disableNetwork } from 'firebase/firestore';
import { Timestamp } from 'firebase-admin/firestore';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { LocalBackend } from '@/tests/support/localBackend';
import type { JobsQueryFilter } from './jobsFilter';
import type { JobsPage } from './jobsPage';

let backend: LocalBackend;
beforeAll(async () => {
  backend = await LocalBackend.start();
  globalThis.keldoBackend = `127.0.0.1:${backend.port}`;
}, 30_000);
afterAll(() => backend?.stop());

const lists: JobsQueryFilter[] = [
  {},
  { sortBy: 'salary', durationFilter: 'long' },
  { durationFilter: 'short', minSalary: 1000, compatiblePositions: ['aşçı', 'kaptan'] },
];
test.each(lists)('the document client goes on behind the first page: %j', async (filter) => {
  const { db } = backend.admin;
  const batch = db.batch();
  for (let number = 0; number < 40; number++)
    batch.set(db.doc(`jobs/post${number}`), {
      status: number === 7 ? 'closed' : 'active',
      positionNormalized: 'aşçı',
      // Posts of one batch have one time, and times are finer than milliseconds.
      createdAt: new Timestamp(1_800_000_000 + (number >> 3), 123_456_000),
      salaryNum: 2000 + (number >> 2),
      durationMonths: filter.durationFilter === 'short' ? 3 : 6,
      isEmergency: false,
      extra: { share: 0.5, none: null, lists: [{ empty: [] }] },
    });
  await batch.commit();

  const { readFirstJobs } = await import('./readFirstJobs');
  const { fetchJobsPage } = await import('./fetchJobs');
  const idsOf = ({ jobs }: JobsPage) => jobs.map(({ id }) => id);
  const first = await readFirstJobs(filter);
  const same = await fetchJobsPage(filter, null);
  expect(first.jobs).toEqual(
    same.jobs.map((job) => {
      const { seconds, nanoseconds } = job.createdAt!;
      return { ...job, createdAt: { seconds, nanoseconds } };
    }),
  );
  const second = await fetchJobsPage(filter, first.cursor);
  const third = await fetchJobsPage(filter, second.cursor);
  expect(new Set([first, second, third].flatMap(idsOf)).size).toBe(39);
  expect([first.hasMore, second.hasMore, third.hasMore]).toEqual([true, true, false]);
});

test('logos are read when they are missing or old, and kept for want of an answer', async () => {
  const { db } = backend.admin;
  await db.doc('users/moved').set({ role: 'company', logo: 'https://logo/new' });
  await db.doc('users/plain').set({ role: 'company' });
  const weekAgo = Date.now() - 8 * 86_400_000;
  localStorage.setItem(
    '@keldo_logo_cache_2',
    JSON.stringify({
      moved: { url: 'https://logo/old', ts: weekAgo },
      unheard: { url: 'https://logo/kept', ts: weekAgo },
    }),
  );
  const { loadPicturesOf } = await import('./loadPicturesOf');
  const { initLogoCache, getCachedLogo, isLogoFresh } = await import('@/services/company/logoCache');
  await initLogoCache();
  await loadPicturesOf(['moved', 'plain', 'closed'].map((companyUid) => ({ id: companyUid, companyUid })));
  expect(['moved', 'plain', 'closed'].map(getCachedLogo)).toEqual(['https://logo/new', null, null]);

  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('network changed')));
  await disableNetwork((await import('@/services/backend/db')).db);
  await loadPicturesOf([{ id: 'unheard', companyUid: 'unheard' }]);
  vi.unstubAllGlobals();
  expect(getCachedLogo('unheard')).toBe('https://logo/kept');
  expect(isLogoFresh('unheard')).toBe(false);
});
