import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { loadBrowserSdk } from './testing/browserSdk.js';
import { RunningBackend } from './testing/runningBackend.js';

let backend: RunningBackend;
beforeAll(async () => {
  backend = await RunningBackend.start();
});
afterAll(() => backend?.stop());

it('lets a browser that listens find the next start within seconds', async () => {
  const { connectFirestoreEmulator, doc, getFirestore, initializeApp, onSnapshot, setDoc } =
    await loadBrowserSdk();
  const open = (name: string) => {
    const db = getFirestore(initializeApp({ projectId: 'demo-keldo', apiKey: 'local' }, name), 'default');
    connectFirestoreEmulator(db, '127.0.0.1', backend.port);
    return doc(db, 'public/a');
  };
  const seen: unknown[] = [];
  const stop = onSnapshot(open('reader'), (snapshot) => seen.push(snapshot.get('n')));
  const written = open('writer');
  for (const n of [1, 2, 3]) {
    await setDoc(written, { n });
    await vi.waitFor(() => expect(seen.at(-1)).toBe(n), { timeout: 4000 });
    if (n === 3) break;
    await backend.end('SIGTERM');
    await backend.start();
  }
  stop();
}, 60_000);
