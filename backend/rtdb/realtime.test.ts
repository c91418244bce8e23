import { createUserWithEmailAndPassword } from 'firebase/auth';
import {
  type Database,
  get,
  goOffline,
  increment,
  limitToLast,
  onChildAdded,
  onChildRemoved,
  onDisconnect,
  onValue,
  orderByChild,
  push,
  query,
  ref,
  runTransaction,
  serverTimestamp,
  set,
  startAt,
  update,
} from 'firebase/database';
import { getDatabase } from 'firebase-admin/database';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { type Client, codeOf, RunningBackend } from '../testing/runningBackend.js';

let backend: RunningBackend;
let ada: Client;
let ece: Client;
let uid: string;

beforeAll(async () => {
  backend = await RunningBackend.start();
  [ada, ece] = [backend.client(), backend.client()];
  uid = (await createUserWithEmailAndPassword(ada.auth, 'ada@test.example', 'deniz-yolu')).user.uid;
  await createUserWithEmailAndPassword(ece.auth, 'ece@test.example', 'deniz-yolu');
});
afterAll(() => backend?.stop());

const readOnce = async (db: Database, path: string) => (await get(ref(db, path))).val();

it('shows a change to everybody who listens, whole and under its own name', async () => {
  const seen: unknown[] = [];
  const stop = onValue(ref(ece.rtdb, 'shared/gemi adı'), (snapshot) => seen.push(snapshot.val()));
  await expect.poll(() => seen).toEqual([null]);
  await set(ref(ada.rtdb, 'shared/gemi adı'), { 'Şirket %20': [1, 2], empty: {}, at: { name: 'x' } });
  await update(ref(ada.rtdb, 'shared'), { 'gemi adı/at/name': 'y', 'gemi adı/new': true });
  await expect.poll(() => seen).toHaveLength(3);
  expect(seen[2]).toEqual({ 'Şirket %20': [1, 2], at: { name: 'y' }, new: true });
  stop();
});

it('keeps a window on the newest children', async () => {
  const list = ref(ada.rtdb, 'shared/list');
  const [added, removed]: [number[], number[]] = [[], []];
  const newest = query(ref(ece.rtdb, 'shared/list'), orderByChild('n'), startAt(2), limitToLast(2));
  onChildAdded(newest, (child) => void added.push(child.child('n').val()));
  onChildRemoved(newest, (child) => void removed.push(child.child('n').val()));
  for (const n of [3, 1, 5, 4]) await push(list, { n });
  await expect.poll(() => [added, removed]).toEqual([[3, 5, 4], [3]]);
});

it('loses no increment and no transaction of two clients', async () => {
  const step = (db: Database) =>
    runTransaction(ref(db, 'shared/sum'), (sum: number | null) => (sum ?? 0) + 1);
  const add = (db: Database) => set(ref(db, 'shared/count'), increment(2));
  await Promise.all(
    [ada.rtdb, ece.rtdb].flatMap((db) => Array.from({ length: 10 }, () => [step(db), add(db)]).flat()),
  );
  expect([await readOnce(ada.rtdb, 'shared/sum'), await readOnce(ada.rtdb, 'shared/count')]).toEqual([
    20, 40,
  ]);
});

it('asks the rules, also about writes for later', async () => {
  const foreign = ref(ece.rtdb, `presence/${uid}`);
  const guest = backend.client();
  expect(await codeOf(set(foreign, { online: true }))).toBe('PERMISSION_DENIED');
  expect(await codeOf(onDisconnect(foreign).set({ online: false }))).toBe('PERMISSION_DENIED');
  expect(await codeOf(set(ref(ada.rtdb, `presence/${uid}`), { mood: 'iyi' }))).toBe('PERMISSION_DENIED');
  expect(await codeOf(get(ref(guest.rtdb, 'shared')))).toContain('Permission denied');
  expect(await codeOf(get(ref(ada.rtdb, '/')))).toContain('Permission denied');
});

it('takes as many places as the interface ever needs at once, and from nobody so many that others wait', async () => {
  const places = (count: number) => Object.fromEntries(Array.from({ length: count }, (_, i) => [`n${i}`, 1]));
  const many = ref(ada.rtdb, 'shared/many');
  await update(many, places(500));
  expect(await codeOf(update(many, places(501)))).toBe('WRITE_TOO_BIG');
  await getDatabase(backend.admin()).ref('shared/many').update(places(2000));

  const line = onDisconnect(many);
  for (let i = 0; i < 3; i++) await line.set(places(300)); // each takes the place of the one before
  await line.update(places(499));
  expect(await codeOf(line.update(places(1)))).toBe('WRITE_TOO_BIG');
  await line.cancel();
});

it('writes the last will when a line ends, also when the backend itself was killed', async () => {
  const own = ref(ada.rtdb, `presence/${uid}`);
  const presence = async () => (await getDatabase(backend.admin()).ref(`presence/${uid}`).get()).val();
  await onDisconnect(own).set({ online: false, lastSeen: serverTimestamp() });
  await set(own, { online: true });
  await backend.end('SIGKILL');
  await backend.start();
  expect(await presence()).toEqual({ online: false, lastSeen: expect.any(Number) });
  await onDisconnect(own).update({ online: false });
  await set(own, { online: true });
  goOffline(ada.rtdb);
  await expect.poll(presence).toEqual({ online: false });
});
