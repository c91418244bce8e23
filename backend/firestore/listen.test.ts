import {
  collection,
  collectionGroup,
  DocumentReference,
  type DocumentSnapshot,
  deleteDoc,
  disableNetwork,
  doc,
  documentId,
  enableNetwork,
  type Firestore,
  getDocFromCache,
  getDocFromServer,
  getDocsFromServer,
  limit,
  limitToLast,
  onSnapshot,
  or,
  orderBy,
  type Query,
  type QuerySnapshot,
  query,
  setDoc,
  updateDoc,
  waitForPendingWrites,
  where,
  writeBatch,
} from 'firebase/firestore';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { firestoreGuard } from '../rules/firestoreGuard.js';
import { parseRules } from '../rules/parse.js';
import { Chance } from '../testing/chance.js';
import { connectClient, temporaryFolder } from '../testing/clients.js';
import { type DocumentServer, startDocumentServer } from '../testing/documentServer.js';
import { restartablePort } from '../testing/port.js';
import { PROJECT } from '../testing/project.js';
import { ListenStream } from './listen.js';
import { commitWrites } from './writes.js';

/** KELDO_SOAK=50 listens for fifty rounds instead of a few. */
const ROUNDS = Number(process.env.KELDO_SOAK ?? 4);

let folder: ReturnType<typeof temporaryFolder>;
let server: DocumentServer;
beforeEach(async () => {
  folder = temporaryFolder();
  server = await startDocumentServer(folder.path, restartablePort());
});
afterEach(() => {
  server.stop();
  folder.remove();
});

const QUERIES: ((db: Firestore) => Query)[] = [
  (db) => collection(db, 'crew'),
  (db) => query(collection(db, 'crew'), where('rank', '==', 1)),
  (db) => query(collection(db, 'crew'), where('rank', '!=', 1)),
  (db) => query(collection(db, 'crew'), where('age', '>=', 30), orderBy('age', 'desc')),
  (db) => query(collection(db, 'crew'), orderBy('age'), limit(3)),
  (db) => query(collection(db, 'crew'), orderBy('age'), limitToLast(4)),
  (db) => query(collection(db, 'crew'), where('rank', 'in', [0, 2]), orderBy('age'), limit(5)),
  (db) => query(collection(db, 'crew'), where('papers', 'array-contains', 2)),
  (db) => query(collection(db, 'crew'), or(where('rank', '==', 0), where('age', '<', 25))),
  (db) => query(collection(db, 'crew'), where(documentId(), 'in', ['c1', 'c2', 'c3'])),
  (db) => query(collectionGroup(db, 'crew'), where('rank', '==', 2)),
];

/** One step of a busy day: writes, merges, deletions and batches on few documents, so that they meet. */
function writeSomething(db: Firestore, chance: Chance): void {
  const one = () => doc(db, chance.pick(['crew', 'crew', 'ships/s1/crew']), `c${chance.below(15)}`);
  const person = () => ({ rank: chance.below(4), age: 20 + chance.below(20), papers: [chance.below(3)] });
  const deeds = [
    () => setDoc(one(), person()),
    () => setDoc(one(), { age: 20 + chance.below(20) }, { merge: true }),
    () => updateDoc(one(), { rank: chance.below(4) }),
    () => deleteDoc(one()),
    () => writeBatch(db).set(one(), person()).delete(one()).set(one(), person()).commit(),
  ];
  chance
    .pick(deeds)()
    .catch(() => {}); // an update of a missing document fails, as it should
}

describe('listeners end with what the server holds, whatever happened on the way', () => {
  it.each(Array.from({ length: ROUNDS }, (_, i) => Date.now() + i))('seed %i', async (seed) => {
    const chance = new Chance(seed);
    const writer = connectClient(server.port);
    const listener = connectClient(server.port);
    const shown = QUERIES.map(() => 'nothing yet');
    QUERIES.forEach((build, i) => {
      onSnapshot(build(listener), { includeMetadataChanges: true }, (found) => {
        shown[i] = `${found.metadata.fromCache ? 'not confirmed ' : ''}${describeDocs(found)}`;
      });
    });
    await vi.waitFor(() => expect(shown).toEqual(QUERIES.map(() => '')), 8000);
    for (let step = 0; step < 150; step++) {
      writeSomething(chance.pick([writer, writer, listener]), chance);
      if (step % 40 === 20) void disableNetwork(listener);
      if (step % 40 === 35) void enableNetwork(listener);
      if (step === 90) {
        server.stop();
        server = await startDocumentServer(folder.path, server.port);
        for (const db of [writer, listener]) void disableNetwork(db).then(() => enableNetwork(db)); // no pause
      }
      await new Promise((done) => setTimeout(done, chance.below(6)));
    }
    await enableNetwork(listener);
    await Promise.all([writer, listener].map(waitForPendingWrites));
    const stranger = connectClient(server.port, { forgetful: true });
    const held = await Promise.all(
      QUERIES.map(async (build) => describeDocs(await getDocsFromServer(build(stranger)))),
    );
    await vi.waitFor(() => expect(shown).toEqual(held), { timeout: 8000 });
  });
});

const describeDocs = (found: QuerySnapshot) =>
  found.docs.map((one) => `${one.ref.path} ${JSON.stringify(Object.entries(one.data()).sort())}`).join('\n');

describe('a page that was away shows what became of a document meanwhile', () => {
  const views: [string, (db: Firestore) => Query | DocumentReference, string[]][] = [
    ['in a collection', (db) => collection(db, 'crew'), ['c0', 'c2', 'c3']],
    ['alone', (db) => doc(db, 'crew/c1'), []],
    ['in a limited list', (db) => query(collection(db, 'crew'), orderBy('age'), limit(2)), ['c0', 'c2']],
  ];
  const cases = views.flatMap(([view, build, left]) =>
    [false, true].map((hasWritten) => ({ view, build, left, hasWritten })),
  );
  it.each(cases)('$view, written by the page itself: $hasWritten', async ({ build, left, hasWritten }) => {
    const [page, other] = [connectClient(server.port), connectClient(server.port)];
    await Promise.all([0, 1, 2, 3].map((age) => setDoc(doc(other, `crew/c${age}`), { age })));
    let shown: string[] = [];
    const show = (found: QuerySnapshot | DocumentSnapshot) => {
      const docs = 'docs' in found ? found.docs : found.exists() ? [found] : [];
      shown = docs.map((one) => one.id);
    };
    const view = build(page);
    if (view instanceof DocumentReference) onSnapshot(view, show);
    else onSnapshot(view, show);
    await expect.poll(() => shown).toContain('c1');
    await disableNetwork(page);
    if (hasWritten) {
      // The line holds until the write is confirmed, but not until the listener hears of it.
      const deaf = vi.spyOn(ListenStream.prototype, 'receive').mockImplementation(() => {});
      await enableNetwork(page);
      await updateDoc(doc(page, 'crew/c1'), { rank: 1 });
      await disableNetwork(page);
      deaf.mockRestore();
    }
    await deleteDoc(doc(other, 'crew/c1'));
    await enableNetwork(page);
    await expect.poll(() => shown).toEqual(left);
    await expect(getDocFromCache(doc(page, 'crew/c1'))).resolves.toSatisfy((found) => !found.exists());
  });
});

it('never sends the content of a document that has passed to somebody else', () => {
  const rules = `service cloud.firestore { match /databases/{database}/documents/notes/{id} {
    allow read: if request.auth.uid == resource.data.owner; } }`;
  const { store } = server.firestore;
  const guard = firestoreGuard(parseRules(rules).get('cloud.firestore')!, () => store);
  const database = `projects/${PROJECT}/databases/default`;
  const write = (id: string, owner: string, text: string) => {
    const fields = { owner: { stringValue: owner }, text: { stringValue: text } };
    const update = { name: `${database}/documents/notes/${id}`, fields };
    commitWrites(store, database, [{ update }], guard({ admin: true, uid: null, token: {} }));
  };
  /** Lets Ada listen to her notes and gives what she is sent. */
  const listen = (resumeToken?: string) => {
    const sent: { targetChange?: { resumeToken?: string } }[] = [];
    const out = { send: (message: object) => sent.push(message), fail: () => {} };
    const stream = new ListenStream(store, database, guard({ admin: false, uid: 'ada', token: {} }), out);
    const field = { fieldPath: 'owner' };
    const mine = { fieldFilter: { field, op: 'EQUAL', value: { stringValue: 'ada' } } };
    const structuredQuery = { from: [{ collectionId: 'notes' }], where: mine };
    const addTarget = {
      targetId: 2,
      query: { parent: `${database}/documents`, structuredQuery },
      resumeToken,
    };
    stream.receive(() => ({ addTarget }) as never);
    return { sent, stream };
  };
  write('a', 'ada', 'first');
  write('b', 'ada', 'second');
  const { sent, stream } = listen();
  expect(JSON.stringify(sent)).toContain('second');
  const token = sent.at(-1)?.targetChange?.resumeToken;
  write('a', 'can', 'secret');
  stream.close();
  write('b', 'can', 'secret');
  const all = JSON.stringify([sent, listen(token).sent]);
  expect(all).toContain('documentRemove');
  expect(all).toContain('"count":0');
  expect(all).not.toContain('secret');
});

it('ends a listener when the right to it ends, and no other', async () => {
  server.stop();
  server = await startDocumentServer(
    folder.path,
    0,
    `service cloud.firestore { match /databases/{database}/documents {
      function isCrew() { return get(/databases/$(database)/documents/people/$(request.auth.uid)).data.aboard; }
      match /logbook/{page} { allow read: if isCrew(); }
      match /people/{uid} { allow read: if request.auth.uid == uid; }
    } }`,
  );
  const captain = connectClient(server.port, { uid: 'ada' });
  const { store } = server.firestore;
  const put = (path: string, aboard: boolean) => {
    const name = `projects/${PROJECT}/databases/default/documents/${path}`;
    const version = store.nextVersion();
    const after = { name, fields: { aboard: { booleanValue: aboard } }, created: version, updated: version };
    store.commit([{ name, before: store.get(name), after, version }], version);
  };
  put('people/ada', true);
  put('logbook/page1', true);
  const outcome: Record<string, string> = {};
  for (const path of ['logbook', 'logbook/page1', 'people/ada']) {
    const heard = () => (outcome[path] = 'open');
    const ended = (error: { code: string }) => (outcome[path] = error.code);
    if (path === 'logbook') onSnapshot(collection(captain, path), heard, ended);
    else onSnapshot(doc(captain, path), heard, ended);
  }
  await expect.poll(() => Object.values(outcome)).toEqual(['open', 'open', 'open']);
  put('people/ada', false);
  await vi.waitFor(() =>
    expect(outcome).toEqual({
      logbook: 'permission-denied',
      'logbook/page1': 'permission-denied',
      'people/ada': 'open',
    }),
  );
  await expect(getDocFromServer(doc(captain, 'logbook/page1'))).rejects.toThrow('permissions');
});
