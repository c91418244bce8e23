import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { keepAsBackup } from '@/services/company/backups';
import { actAs } from '../support/actor';
import type { LocalBackend } from '../support/localBackend';
import { addressOf, startWithPeople } from '../support/people';

vi.mock('@/services/backend/db', () => import('../support/actor'));

let backend: LocalBackend;
beforeAll(async () => {
  backend = await startWithPeople();
  actAs(await backend.signIn(addressOf('company')));
});
afterAll(() => backend?.stop());

const stored = async (path: string) => (await backend.admin.db.doc(path).get()).data();

test('backups and devices leave the account that everybody may read, and nothing of them is lost', async () => {
  const { db } = backend.admin;
  await db.doc('users/company').update({ favoriteCandidates: ['veteran', 'seafarer'], pushToken: '' });
  await db.doc('users/rival').update({ favoriteCandidates: ['veteran'], pushTokens: ['a'], pushToken: 'a' });

  await keepAsBackup('company', 'colleague', true);
  await keepAsBackup('company', 'veteran', false);
  const kept = { favoriteCandidates: ['seafarer', 'colleague'] };
  expect(await stored('companies/company')).toEqual(kept);

  await backend.runSchedule('putAwayCompanysOwn');
  expect(await stored('companies/company')).toEqual(kept);
  expect(await stored('companies/rival')).toEqual({ favoriteCandidates: ['veteran'], pushTokens: ['a'] });
  for (const company of ['company', 'rival'])
    expect(Object.keys((await stored(`users/${company}`))!).join()).not.toMatch(/favorite|push/);
});
