import { createUserWithEmailAndPassword } from 'firebase/auth';
import { getDownloadURL, ref, uploadString } from 'firebase/storage';
import { getAuth } from 'firebase-admin/auth';
import { getFirestore as getServerFirestore } from 'firebase-admin/firestore';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { loadBrowserSdk } from './testing/browserSdk.js';
import { restartablePort } from './testing/port.js';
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

it('keeps stored addresses of files and letters right when it starts on another port', async () => {
  const client = backend.client();
  const { user } = await createUserWithEmailAndPassword(client.auth, 'ada@test.example', 'deniz-yolu');
  const picture = ref(client.storage, `files/${user.uid}/picture`);
  await uploadString(picture, 'a picture');
  const letter = await getAuth(backend.admin()).generateEmailVerificationLink('ada@test.example');
  const document = () => getServerFirestore(backend.admin(), 'default').doc('open/post');
  const foreign = 'http://127.0.0.1:1/elsewhere';
  const post = { pictures: [await getDownloadURL(picture)], text: `Bağlantı: ${letter}`, foreign };
  const { writeTime } = await document().set(post);

  await backend.end('SIGTERM');
  backend.port = restartablePort();
  await backend.start();

  const found = await document().get();
  expect(await (await fetch(found.get('pictures')[0])).text()).toBe('a picture');
  expect((await fetch(found.get('text').replace('Bağlantı: ', ''))).status).toBe(200);
  expect(found.get('foreign')).toBe(foreign);
  // Only by a newer version do clients learn of it that keep a copy.
  expect(found.updateTime!.toMillis()).toBeGreaterThan(writeTime.toMillis());
  const outbox = await fetch(`${backend.address}/emulator/v1/projects/demo-keldo/oobCodes`, {
    headers: { authorization: 'Bearer owner' },
  });
  expect(await outbox.text()).not.toContain(new URL(letter).host);
});
