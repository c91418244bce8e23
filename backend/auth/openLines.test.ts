import { createUserWithEmailAndPassword, signInWithEmailAndPassword, updatePassword } from 'firebase/auth';
import { onValue, ref } from 'firebase/database';
import { connectFirestoreEmulator, doc, getFirestore, onSnapshot, setLogLevel } from 'firebase/firestore';
import { type Auth, getAuth } from 'firebase-admin/auth';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { type Client, RunningBackend } from '../testing/runningBackend.js';

let backend: RunningBackend;
let admin: Auth;
beforeAll(async () => {
  setLogLevel('silent');
  backend = await RunningBackend.start();
  admin = getAuth(backend.admin());
});
afterAll(() => backend?.stop());

/** Listens to a document and to the tree; gives how each of them stands. */
async function listen({ auth, rtdb }: Client) {
  const db = getFirestore(auth.app, 'default');
  connectFirestoreEmulator(db, '127.0.0.1', backend.port);
  const lines = { documents: '', tree: '' };
  onSnapshot(
    doc(db, 'open/a'),
    () => (lines.documents = 'open'),
    ({ code }) => (lines.documents = code),
  );
  onValue(
    ref(rtdb, 'shared'),
    () => (lines.tree = 'open'),
    (error) => (lines.tree = (error as Error & { code: string }).code),
  );
  await vi.waitFor(() => expect(lines).toEqual({ documents: 'open', tree: 'open' }), 10_000);
  return lines;
}

const REFUSED = { documents: 'permission-denied', tree: 'PERMISSION_DENIED' };

it.each<[string, (uid: string) => Promise<unknown>]>([
  ['a new password', (uid) => admin.updateUser(uid, { password: 'yeni-sifre' })],
  ['a ban', (uid) => admin.updateUser(uid, { disabled: true })],
  ['the end of the account', (uid) => admin.deleteUser(uid)],
])('%s closes what is open and signs the client out', async (change, act) => {
  const client = backend.client();
  const email = `${change.replaceAll(' ', '-')}@test.example`;
  const { user } = await createUserWithEmailAndPassword(client.auth, email, 'deniz-yolu');
  const lines = await listen(client);
  await act(user.uid);
  await vi.waitFor(() => expect(lines).toEqual(REFUSED), 15_000);
  expect(client.auth.currentUser).toBeNull();
});

it('a claim that takes away a right ends what rests on it, and nothing else', async () => {
  const client = backend.client();
  const { user } = await createUserWithEmailAndPassword(client.auth, 'claim@test.example', 'deniz-yolu');
  const lines = await listen(client);
  await admin.setCustomUserClaims(user.uid, { banned: true });
  await vi.waitFor(() => expect(lines).toEqual({ documents: 'open', tree: REFUSED.tree }), 15_000);
  expect(client.auth.currentUser).toBe(user);
});

it('who changes the own password stays signed in and connected', async () => {
  const client = backend.client();
  const person = ['own@test.example', 'deniz-yolu'] as const;
  const { user } = await createUserWithEmailAndPassword(client.auth, ...person);
  const other = backend.client();
  await signInWithEmailAndPassword(other.auth, ...person);
  const [own, others] = await Promise.all([listen(client), listen(other)]);
  await updatePassword(user, 'yeni-sifre');
  await vi.waitFor(() => expect(others).toEqual(REFUSED), 15_000);
  expect([own, client.auth.currentUser]).toEqual([{ documents: 'open', tree: 'open' }, user]);
});
