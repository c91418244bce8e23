import { type DocumentData, doc, setDoc } from 'firebase/firestore';
import { afterAll, expect, it, vi } from 'vitest';
import { connectClient } from '../testing/clients.js';
import { serverOfFile } from '../testing/serverOfFile.js';

const RULES = `service cloud.firestore {
  match /databases/{database}/documents {
    match /posts/{id} {
      allow create: if request.auth != null && request.auth.uid == 'can';
      allow create: if request.auth != null && request.auth.uid == 'ada' && request.resource.data.size() == 1
        && request.resource.data.keys().hasOnly(['title']);
    }
    match /ships/{id} {
      allow create: if request.auth.uid == 'can' && isShip(['name', 'flag', 'year']);
      allow create: if request.auth.uid == 'ada' && isShip(['name', 'flag']);
      function isShip(fields) {
        return request.resource.data.keys().hasOnly(fields)
          && isShort(request.resource.data.name);
      }
      function isShort(text) { return text.size() < 10; }
    }
  }
}`;

const log = vi.spyOn(console, 'error').mockImplementation(() => {});
const server = await serverOfFile(RULES);
const ada = connectClient(server.port, { uid: 'ada' });
afterAll(() => log.mockRestore());

it.each<[path: string, data: DocumentData, reason: string]>([
  ['ships/s1', { name: 'Mavi', year: 2001, imo: '1' }, 'no rule allows "imo", "year" (line 12, isShip())'],
  [
    'ships/s1',
    { name: 'Mavi Yıldız' },
    'a condition does not hold (line 15, isShip(), isShort("Mavi Yıldız"))',
  ],
  ['posts/p1', { text: 'x' }, 'no rule allows "text" (line 6)'],
  ['ports/p1', { name: 'İzmir' }, 'there is no rule for it'],
])('the log tells why %s cannot be %j', async (path, data, reason) => {
  await expect(setDoc(doc(ada, path), data)).rejects.toMatchObject({ code: 'permission-denied' });
  expect(log).toHaveBeenLastCalledWith(`Refused to create ${path}: ${reason}.`);
});

const fields = (count: number) =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [`f${i}`, null]));

it('nobody waits for minutes because somebody sends thousands of fields', async () => {
  const refused = expect(setDoc(doc(ada, 'ships/s1'), fields(9000))).rejects;
  await refused.toMatchObject({ code: 'permission-denied' });
  expect(log).toHaveBeenLastCalledWith('Refused to create ships/s1: the document is large.');
});

it('nobody stores tens of thousands of entries where conditions do not look', async () => {
  const post = (count: number) => setDoc(doc(ada, 'posts/p2'), { title: [{ deep: fields(count) }] });
  await expect(post(10_000)).rejects.toMatchObject({ code: 'invalid-argument' });
  await post(9000);
});
