import { disableNetwork } from 'firebase/firestore';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { LocalBackend } from '@/tests/support/localBackend';

let backend: LocalBackend;
beforeAll(async () => {
  backend = await LocalBackend.start();
  globalThis.keldoBackend = `127.0.0.1:${backend.port}`;
}, 30_000);
afterAll(() => backend?.stop());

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
  const { loadPicturesOf } = await import('./fetchJobs');
  const { initLogoCache, getCachedLogo, isLogoFresh } = await import('@/services/caches/logoCache');
  await initLogoCache();
  await loadPicturesOf(['moved', 'plain', 'closed'].map((companyUid) => ({ id: companyUid, companyUid })));
  expect(['moved', 'plain', 'closed'].map(getCachedLogo)).toEqual(['https://logo/new', null, null]);

  await disableNetwork((await import('@/services/backend/db')).db);
  await loadPicturesOf([{ id: 'unheard', companyUid: 'unheard' }]);
  expect(getCachedLogo('unheard')).toBe('https://logo/kept');
  expect(isLogoFresh('unheard')).toBe(false);
});
