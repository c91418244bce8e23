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

function openPage(port: number) {
  const app = sdk.initializeApp({ projectId: PROJECT, apiKey: 'local' }, `page-${port}-${Math.random()}`);
  const db = sdk.initializeFirestore(app, {}, 'default');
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
