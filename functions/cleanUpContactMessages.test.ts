import { ref, uploadBytes } from 'firebase/storage';
import { initializeApp } from 'firebase-admin/app';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { LocalBackend } from '../tests/support/localBackend';

const DAY = 24 * 60 * 60_000;
let backend: LocalBackend;
beforeAll(async () => {
  // The first app is that of the functions.
  initializeApp({ projectId: 'demo-keldo', storageBucket: 'demo-keldo.appspot.com' });
  backend = await LocalBackend.start();
});
afterAll(() => backend?.stop());

const messages = () => backend.admin.db.collection('contact_messages');
const kept = async () => (await messages().get()).docs.map(({ id }) => id);
const inDays = (days: number) => new Date(Date.now() + days * DAY);
const write = (id: string, days: number, age = 0) =>
  messages()
    .doc(id)
    .set({ deleteAt: inDays(days), createdAt: inDays(-age) });

it('runs as a schedule of the backend', async () => {
  await write('past', -1);
  await write('new', 20);
  await write('for good', 2_900_000, 22);
  await backend.runSchedule('cleanUpContactMessages');
  expect(await kept()).toEqual(['new']);
});

it('removes messages when their time has come, and photos after 21 days', async () => {
  await write('new', 20);
  const { storage } = backend.visit();
  await uploadBytes(ref(storage, 'contact_images/1_a.png'), new Uint8Array(3), { contentType: 'image/png' });

  vi.stubEnv('FIREBASE_STORAGE_EMULATOR_HOST', `127.0.0.1:${backend.port}`);
  const { getStorage } = await import('firebase-admin/storage');
  const bucket = getStorage().bucket();
  const { removeExpired } = await import('./src/website/cleanUpContactMessages');
  const left = async (days: number) => {
    await removeExpired(Date.now() + days * DAY);
    return [(await kept()).length, (await bucket.getFiles())[0].length];
  };
  expect([await left(19), await left(20.1), await left(21.1)]).toEqual([
    [1, 1],
    [0, 1],
    [0, 0],
  ]);
});
