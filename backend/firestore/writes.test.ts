import { deleteDoc, doc, onSnapshot, serverTimestamp, setDoc, type Timestamp } from 'firebase/firestore';
import { expect, it } from 'vitest';
import { connectClient, temporaryFolder } from '../testing/clients.js';
import { startDocumentServer } from '../testing/documentServer.js';

const YEAR_MS = 365 * 24 * 60 * 60 * 1000;

it('writes the time of day again after the clock was ahead, and listeners still hear of it', async () => {
  const folder = temporaryFolder();
  const rules = `service cloud.firestore { match /databases/{database}/documents/log/{id} {
    allow read; allow write: if request.resource.data.at == request.time; } }`;
  const server = await startDocumentServer(folder.path, 0, rules);
  server.firestore.store.commit([], (Date.now() + YEAR_MS) * 1000);
  const page = connectClient(server.port);
  let at: Timestamp | undefined;
  onSnapshot(doc(connectClient(server.port), 'log/a'), (found) => {
    at = found.data()?.at;
  });
  await setDoc(doc(page, 'log/a'), { at: serverTimestamp() });
  await expect.poll(() => at).toBeDefined();
  expect(Math.abs(at!.toMillis() - Date.now())).toBeLessThan(60_000);
  server.stop();
  folder.remove();
});

it('says that a deletion is forbidden, also of what is not there', async () => {
  const folder = temporaryFolder();
  const rules = `service cloud.firestore { match /databases/{database}/documents/log/{id} { allow read; } }`;
  const server = await startDocumentServer(folder.path, 0, rules);
  const deletion = deleteDoc(doc(connectClient(server.port), 'log/a'));
  await expect(deletion).rejects.toMatchObject({ code: 'permission-denied' });
  server.stop();
  folder.remove();
});
