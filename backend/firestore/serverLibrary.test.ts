import { Firestore } from '@google-cloud/firestore';
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { temporaryFolder } from '../testing/clients.js';
import { type DocumentServer, startDocumentServer } from '../testing/documentServer.js';
import { PROJECT } from '../testing/project.js';

const folder = temporaryFolder();
let server: DocumentServer;
let db: Firestore;

beforeAll(async () => {
  // Server code is not bound by the rules, so these forbid everything.
  server = await startDocumentServer(folder.path, 0, 'service cloud.firestore { }');
  process.env.FIRESTORE_EMULATOR_HOST = `127.0.0.1:${server.port}`;
  db = new Firestore({ projectId: PROJECT, databaseId: 'default' });
});
beforeEach(() => db.recursiveDelete(db.collection('ships')));
afterAll(async () => {
  await db.terminate();
  delete process.env.FIRESTORE_EMULATOR_HOST;
  server.stop();
  folder.remove();
});

it('counts right when many transactions meet on one document', async () => {
  const ship = db.doc('ships/one');
  await ship.set({ crew: 0 });
  const join = () =>
    db.runTransaction(async (transaction) => {
      const { crew } = (await transaction.get(ship)).data()!;
      transaction.update(ship, { crew: crew + 1 });
    });
  await Promise.all(Array.from({ length: 15 }, join));
  expect((await ship.get()).data()).toEqual({ crew: 15 });
});

it('takes a transaction back when a document has come into a query that it ran', async () => {
  const captains = db.collection('ships').where('captain', '==', 'Ada');
  let tries = 0;
  // Ada may have one ship: whoever sees none takes the next free one.
  const take = (ship: string) =>
    db.runTransaction(async (transaction) => {
      tries++;
      const held = await transaction.get(captains);
      await new Promise((done) => setTimeout(done, 20));
      if (held.empty) transaction.create(db.doc(`ships/${ship}`), { captain: 'Ada' });
    });
  await Promise.all([take('a'), take('b'), take('c')]);
  expect((await captains.get()).size).toBe(1);
  expect(tries).toBeGreaterThan(3);
});

it('deletes a document with everything below it, and nothing beside it', async () => {
  const paths = ['ships/s1', 'ships/s1/log/A', 'ships/s1/log/A/notes/9', 'ships/s10', 'ships/s10/log/A'];
  await Promise.all(paths.map((path) => db.doc(path).set({ path })));
  await db.recursiveDelete(db.doc('ships/s1'));
  expect((await db.collectionGroup('log').get()).docs.map((found) => found.ref.path)).toEqual([
    'ships/s10/log/A',
  ]);
  expect((await db.collection('ships').listDocuments()).map((found) => found.id)).toEqual(['s10']);
  await Promise.all(['ships/1', 'ships/Z', 'ships/ö'].map((path) => db.doc(path).set({ path })));
  await db.recursiveDelete(db.collection('ships'));
  expect(await db.listCollections()).toEqual([]);
});

it('reads chosen fields and writes in bulk', async () => {
  const writer = db.bulkWriter();
  for (let i = 0; i < 60; i++)
    void writer.set(db.doc(`ships/s${i}`), { tons: i, plan: { deck: i, hold: 0 } });
  await writer.close();
  const found = await db.collection('ships').where('tons', '>', 57).select('plan.deck').get();
  expect(found.docs.map((ship) => ship.data())).toEqual([{ plan: { deck: 58 } }, { plan: { deck: 59 } }]);
  const [one, missing] = await db.getAll(db.doc('ships/s7'), db.doc('ships/none'), { fieldMask: ['tons'] });
  expect([one?.data(), missing?.exists]).toEqual([{ tons: 7 }, false]);
});
