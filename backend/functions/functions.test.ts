import { createUserWithEmailAndPassword } from 'firebase/auth';
import { httpsCallable } from 'firebase/functions';
import { getDatabase } from 'firebase-admin/database';
import { type Firestore, getFirestore } from 'firebase-admin/firestore';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { type Client, codeOf, RunningBackend } from '../testing/runningBackend.js';

let backend: RunningBackend;
let client: Client;
let uid: string;
let db: Firestore;

beforeAll(async () => {
  backend = await RunningBackend.start();
  client = backend.client();
  uid = (await createUserWithEmailAndPassword(client.auth, 'ada@test.example', 'deniz-yolu')).user.uid;
  db = getFirestore(backend.admin(), 'default');
});
afterAll(async () => {
  await db?.terminate();
  await backend?.stop();
});

const call = async (name: string, data?: unknown) => (await httpsCallable(client.functions, name)(data)).data;

it('answers calls, errors and streams', async () => {
  expect(await call('who', { a: 1 })).toEqual({ uid, data: { a: 1 } });
  await expect(call('refuse')).rejects.toMatchObject({
    code: 'functions/permission-denied',
    message: expect.stringContaining('Olmaz.'),
    details: { why: 'test' },
  });
  expect(await codeOf(call('missing'))).toBe('functions/not-found');
  const { stream, data } = await httpsCallable(client.functions, 'count').stream();
  const chunks: unknown[] = [];
  for await (const chunk of stream) chunks.push(chunk);
  expect([chunks, await data]).toEqual([[1, 2, 3], 'done']);
});

it('believes no token that it did not make', async () => {
  const part = (claims: object) => Buffer.from(JSON.stringify(claims)).toString('base64url');
  const claims = {
    sub: uid,
    user_id: uid,
    aud: 'demo-keldo',
    iss: 'https://securetoken.google.com/demo-keldo',
  };
  const forged = `${part({ alg: 'none' })}.${part({ ...claims, iat: 1, auth_time: 1, exp: 9e9 })}.`;
  for (const token of [forged, 'owner', `${(await client.auth.currentUser!.getIdToken()).slice(0, -9)}.`]) {
    const answer = await fetch(`${backend.address}/demo-keldo/europe-west1/who`, {
      method: 'POST',
      headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
      body: '{"data":null}',
    });
    expect([token, answer.status]).toEqual([token, 401]);
  }
});

it('outlives a function that fails behind its answer and one that ends the process', async () => {
  expect(await call('reject')).toBe('still here');
  expect(await codeOf(call('die'))).toBe('functions/internal');
  expect(await call('who', 1)).toEqual({ uid, data: 1 });
});

it('tells functions of every new document, whatever is killed in between', async () => {
  const heard = async () => (await db.collection('heard').get()).docs.map((doc) => doc.id).sort();
  await db.doc('open/a').set({ text: 'first' });
  await vi.waitFor(async () => expect(await heard()).toEqual(['a']), 10_000);
  await Promise.all(['b', 'c'].map((id) => db.doc(`open/${id}`).set({ text: id, slow: true })));
  await codeOf(call('die'));
  await db.doc('open/d').set({ text: 'd', slow: true });
  await backend.end('SIGKILL');
  await backend.start();
  await vi.waitFor(async () => expect(await heard()).toEqual(['a', 'b', 'c', 'd']), 30_000);
}, 60_000);

it('tells functions of what is new in the realtime tree, and of nothing else', async () => {
  const tree = getDatabase(backend.admin());
  const heard = async () => {
    const found = await db.collection('heard').where('text', '>', 'tree').get();
    return found.docs.map((doc) => [doc.id, doc.get('text')].join()).sort();
  };
  await tree.ref('rooms/r1').set({ name: 'r1', told: { a: { text: 'tree a' } } });
  await tree.ref('rooms/r1/told/a').update({ text: 'tree, changed' });
  await tree.ref().update({ 'rooms/r1/told/b': { text: 'tree b' }, 'rooms/r2/told/c/text': 'tree c' });
  await vi.waitFor(
    async () => expect(await heard()).toEqual(['r1-a,tree a', 'r1-b,tree b', 'r2-c,tree c']),
    10_000,
  );
});

it('calls a function again that must not fail', async () => {
  await db.doc('failing/a').set({});
  await vi.waitFor(
    async () => expect((await db.doc('late/a').get()).data()).toEqual({ failures: 3 }),
    10_000,
  );
}, 20_000);

it('runs a schedule when the operator asks, and for nobody else', async () => {
  const address = `${backend.address}/emulator/v1/projects/demo-keldo/schedules/nightly:run`;
  const run = (headers: Record<string, string>) => fetch(address, { method: 'POST', headers });
  expect((await run({})).status).toBe(403);
  expect(await codeOf(call('nightly'))).toBe('functions/not-found');
  expect((await run({ authorization: 'Bearer owner' })).status).toBe(200);
  expect((await db.doc('heard/nightly').get()).data()).toEqual({ ran: true });
});
