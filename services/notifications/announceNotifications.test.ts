import { doc, serverTimestamp, writeBatch } from 'firebase/firestore';
import { Timestamp } from 'firebase-admin/firestore';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { Client, LocalBackend } from '@/tests/support/localBackend';
import { addressOf, startWithPeople } from '@/tests/support/people';

const shown = vi.hoisted(() => [] as string[]);
vi.mock('@/services/desktop/showNativeNotification', () => ({
  showNativeNotification: (title: string) => shown.push(title),
}));

let backend: LocalBackend;
let client: Client;
beforeAll(async () => {
  backend = await startWithPeople({}, ['--functions', 'none']);
  client = await backend.signIn(addressOf('seafarer'));
}, 60_000);
afterAll(() => backend?.stop());

test('a notice is told once, and again when a further one takes its place', async () => {
  vi.doMock('@/services/backend/db', () => ({ db: client.db }));
  vi.doMock('./startWebPush', () => ({ startWebPush: () => () => {} }));
  const { announceNotifications } = await import('./announceNotifications');
  const notice = backend.admin.db.doc('users/seafarer/notifications/interview_updated-a1');
  const write = (title: string) => notice.set({ title, createdAt: Timestamp.now(), read: false });
  const stop = announceNotifications({ uid: 'seafarer', open: () => {} });
  const isTold = (titles: string[]) => vi.waitFor(() => expect(shown).toEqual(titles), { timeout: 20_000 });
  await write('Bir');
  await isTold(['Bir']);
  await notice.update({ read: true });
  await write('İki');
  await isTold(['Bir', 'İki']);

  const batch = writeBatch(client.db);
  for (const name of ['wallet', 'comp_0'])
    batch.set(doc(client.db, 'users/seafarer/notifications', `exp_warn_${name}`), {
      ...{ type: 'document_expiry', title: name, message: 'Doldu.', read: false },
      createdAt: serverTimestamp(),
    });
  await batch.commit();
  await notice.set({ title: 'Son', createdAt: Timestamp.now(), read: false });
  await vi.waitFor(() => expect(shown).toContain('Son'), { timeout: 20_000 });
  expect(shown.slice(2).sort(), 'several that were written here, each once').toEqual([
    'Son',
    'comp_0',
    'wallet',
  ]);
  stop();
});
