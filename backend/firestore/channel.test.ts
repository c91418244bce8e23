import { afterAll, beforeAll, expect, it } from 'vitest';
import { type BrowserSdk, loadBrowserSdk } from '../testing/browserSdk.js';
import { temporaryFolder } from '../testing/clients.js';
import { startCuttingProxy } from '../testing/cuttingProxy.js';
import { type DocumentServer, startDocumentServer } from '../testing/documentServer.js';
import { PROJECT } from '../testing/project.js';

const folder = temporaryFolder();
let server: DocumentServer;
let sdk: BrowserSdk;

beforeAll(async () => {
  server = await startDocumentServer(folder.path);
  sdk = await loadBrowserSdk();
});
afterAll(() => {
  server.stop();
  folder.remove();
});

function openPage(port: number, settings = {}) {
  const app = sdk.initializeApp({ projectId: PROJECT, apiKey: 'local' }, `page-${port}-${Math.random()}`);
  const db = sdk.initializeFirestore(app, settings, 'default');
  sdk.connectFirestoreEmulator(db, '127.0.0.1', port);
  return db;
}

it('loses and doubles nothing on a line that keeps breaking', async () => {
  const line = await startCuttingProxy(server.port, 400);
  const writer = openPage(line.port);
  const reader = openPage(line.port);
  const counter = (db: typeof writer) => sdk.doc(db, 'counters/one');
  await sdk.setDoc(counter(writer), { n: 0 });
  const seen: number[] = [];
  const heardAll = new Promise<void>((resolve) => {
    sdk.onSnapshot(counter(reader), (found) => {
      const n: number | undefined = found.data()?.n;
      if (n !== undefined) seen.push(n);
      if (n === 100) resolve();
    });
  });
  for (let i = 0; i < 100; i++) {
    void sdk.updateDoc(counter(writer), { n: sdk.increment(1) });
    await new Promise((done) => setTimeout(done, 25));
  }
  await sdk.waitForPendingWrites(writer);
  await heardAll;
  line.stop();
  expect(line.cuts).toBeGreaterThan(3);
  expect(
    server.firestore.store.get(`projects/${PROJECT}/databases/default/documents/counters/one`)?.fields.n,
  ).toEqual({
    integerValue: '100',
  });
  expect(seen).toEqual([...new Set(seen)].sort((a, b) => a - b));
}, 30_000);

it('serves a client whose proxy passes on only whole answers', async () => {
  const page = openPage(server.port, { experimentalForceLongPolling: true });
  const shown: unknown[] = [];
  sdk.onSnapshot(sdk.collection(page, 'polled'), (found) => shown.push(found.docs.map((one) => one.id)));
  await sdk.setDoc(sdk.doc(page, 'polled/a'), {});
  await sdk.setDoc(sdk.doc(openPage(server.port), 'polled/b'), {});
  await expect.poll(() => shown.at(-1)).toEqual(['a', 'b']);
});

it('gives up channels that nobody fetches before they fill the memory', async () => {
  const page = openPage(server.port);
  const text = 'x'.repeat(1_000_000);
  await Promise.all([1, 2, 3, 4, 5].map((i) => sdk.setDoc(sdk.doc(page, `heavy/${i}`), { text })));
  const channel = `http://127.0.0.1:${server.port}/google.firestore.v1.Firestore/Listen/channel?VER=8`;
  const parent = `projects/${PROJECT}/databases/default/documents`;
  const structuredQuery = { from: [{ collectionId: 'heavy' }] };
  const addTarget = { targetId: 2, query: { parent, structuredQuery } };
  const body = new URLSearchParams({ req0___data__: JSON.stringify({ addTarget }) });
  const ids: string[] = [];
  while (ids.length < 30) {
    const answer = await fetch(`${channel}&RID=1`, { method: 'POST', body });
    ids.push(/"c","([^"]+)"/.exec(await answer.text())![1]!);
  }
  const fetched = await Promise.all(
    ids.map(async (id) => (await fetch(`${channel}&SID=${id}&RID=rpc&AID=0&CI=1`)).status),
  );
  expect(fetched).toContain(400);
  expect(fetched.at(-1)).toBe(200);
  const heard = new Promise((resolve) => sdk.onSnapshot(sdk.collection(page, 'heavy'), resolve));
  await expect(heard).resolves.toMatchObject({ size: 5 });
});

it('runs a transaction again when something that it only read has changed', async () => {
  const page = openPage(server.port);
  const [rate, bill] = [sdk.doc(page, 'prices/rate'), sdk.doc(page, 'prices/bill')];
  await sdk.setDoc(rate, { euros: 1 });
  let tries = 0;
  await sdk.runTransaction(page, async (transaction) => {
    const { euros } = (await transaction.get(rate)).data()!;
    if (tries++ === 0) await sdk.setDoc(sdk.doc(openPage(server.port), 'prices/rate'), { euros: 2 });
    transaction.set(bill, { euros });
  });
  expect([tries, (await sdk.getDocFromServer(bill)).data()]).toEqual([2, { euros: 2 }]);
});

it('lets a page that asks for more rights than it has in as a guest', async () => {
  const rules = `service cloud.firestore { match /databases/{database}/documents/{path=**} {
    allow read: if request.auth == null; } }`;
  const strict = await startDocumentServer(`${folder.path}/strict`, 0, rules);
  const open = `http://127.0.0.1:${strict.port}/google.firestore.v1.Firestore/Write/channel?VER=8`;
  const send = (query: string, form: Record<string, string>) =>
    fetch(`${open}&${query}`, { method: 'POST', body: new URLSearchParams(form) });
  const name = `projects/${PROJECT}/databases/default/documents/a/b`;
  const messages = {
    headers: 'Authorization:Bearer owner\r\n',
    req0___data__: '{}',
    req1___data__: JSON.stringify({ writes: [{ update: { name, fields: {} } }] }),
  };
  const id = /"c","([^"]+)"/.exec(await (await send('RID=1', messages)).text())![1];
  const answer = await fetch(`${open}&SID=${id}&RID=rpc&AID=0&CI=1`);
  expect(await answer.text()).toContain('PERMISSION_DENIED');
  strict.stop();
});
