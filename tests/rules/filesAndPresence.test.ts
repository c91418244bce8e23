import { get, onDisconnect, ref, serverTimestamp, set, update } from 'firebase/database';
import { ref as fileRef, getDownloadURL, uploadBytes } from 'firebase/storage';
import { afterAll, beforeAll, expect, it } from 'vitest';
import type { Client, LocalBackend } from '../support/localBackend';
import { addressOf, type Person, startWithPeople } from '../support/people';

let backend: LocalBackend;
const clients = {} as Record<Person | 'guest', Client>;

beforeAll(async () => {
  backend = await startWithPeople();
  for (const person of ['seafarer', 'company', 'staff', 'rival', 'banned'] as const)
    clients[person] = await backend.signIn(addressOf(person));
  clients.guest = backend.visit();
  // A ban shuts out who is signed in already.
  await backend.admin.auth.setCustomUserClaims('banned', { banned: true });
});
afterAll(() => backend?.stop());

const outcome = (deed: Promise<unknown>) =>
  deed.then(
    () => 'allowed',
    (error) => error.code ?? error.message,
  );

const here = { online: true, lastSeen: serverTimestamp() };
it.each([
  ['seafarer', 'seafarer', here, 'allowed'],
  ['seafarer', 'company', here, 'PERMISSION_DENIED'],
  ['banned', 'banned', here, 'PERMISSION_DENIED'],
  ['guest', 'guest', here, 'PERMISSION_DENIED'],
  ['seafarer', 'seafarer', { ...here, mood: 'iyi' }, 'PERMISSION_DENIED'],
  ['seafarer', 'seafarer', { online: 'evet', lastSeen: 1 }, 'PERMISSION_DENIED'],
] as const)('%s writes the presence of %s as %j: %s', async (who, whose, value, result) => {
  expect(await outcome(set(ref(clients[who].rtdb, `presence/${whose}`), value))).toBe(result);
});

it('shows presence to everybody who is signed in, and nothing else of the tree', async () => {
  await onDisconnect(ref(clients.seafarer.rtdb, 'presence/seafarer')).set({ ...here, online: false });
  expect(await outcome(get(ref(clients.company.rtdb, 'presence/seafarer')))).toBe('allowed');
  expect(await outcome(get(ref(clients.guest.rtdb, 'presence/seafarer')))).not.toBe('allowed');
  expect(await outcome(get(ref(clients.company.rtdb, 'chats')))).not.toBe('allowed');
});

const watching = {
  uid: 'seafarer',
  name: 'Deniz',
  photoURL: null,
  isPlayer: false,
  joinedAt: serverTimestamp(),
};
it.each([
  ['seafarer', 'watches', watching, 'allowed'],
  ['seafarer', 'leaves', null, 'allowed'],
  ['seafarer', 'hides a long text there', { ...watching, name: 'x'.repeat(500) }, 'PERMISSION_DENIED'],
  ['company', 'puts the seafarer there', watching, 'PERMISSION_DENIED'],
] as const)('a game of chess: %s %s', async (who, _, entry, result) => {
  expect(await outcome(set(ref(clients[who].rtdb, 'spectators/g1/seafarer'), entry))).toBe(result);
  expect(await outcome(get(ref(clients[who].rtdb, 'spectators/g1')))).toBe('allowed');
});

const move = { uci: 'e7e8q', moveCount: 97 };
it.each([
  ['seafarer', 'announces a move', move, 'allowed'],
  ['seafarer', 'withdraws it', null, 'allowed'],
  ['seafarer', 'hides a text there', { ...move, text: 'Merhaba' }, 'PERMISSION_DENIED'],
  ['company', 'moves for the seafarer', move, 'PERMISSION_DENIED'],
  ['banned', 'moves for the seafarer', move, 'PERMISSION_DENIED'],
] as const)('the moves of a game: %s %s', async (who, _, entry, result) => {
  expect(await outcome(set(ref(clients[who].rtdb, 'chessMoves/g1/seafarer'), entry))).toBe(result);
});

const stop = { status: 'stopped', stopRequested: true };
it.each([
  ['seafarer', 'stops it', stop, 'allowed'],
  ['seafarer', 'clears it away', { status: null, text: null }, 'allowed'],
  ['seafarer', 'ends it as the server does', { status: 'done' }, 'PERMISSION_DENIED'],
  ['seafarer', 'writes the answer', { ...stop, text: 'Merhaba' }, 'PERMISSION_DENIED'],
  ['company', 'stops it', stop, 'PERMISSION_DENIED'],
  ['banned', 'stops it', stop, 'PERMISSION_DENIED'],
] as const)('an answer on its way to the seafarer: %s %s', async (who, _, change, result) => {
  const place = `chat_streams/${who === 'banned' ? who : 'seafarer'}/s1/m1`;
  await backend.admin.rtdb.ref(place).set({ status: 'streaming', text: 'Mer' });
  expect(await outcome(update(ref(clients[who].rtdb, place), change))).toBe(result);
});

it('lets an answer be stopped before its first word, and followed by nobody else', async () => {
  const [own, others] = [clients.seafarer, clients.company].map(({ rtdb }) =>
    ref(rtdb, 'chat_streams/seafarer/s1/m2'),
  );
  expect(await outcome(update(own!, stop))).toBe('allowed');
  expect((await get(own!)).val()).toEqual(stop);
  expect(await outcome(get(others!))).not.toBe('allowed');
  expect(await outcome(set(own!, null))).toBe('allowed');
});

const upload = ({ storage }: Client, path: string, customMetadata?: Record<string, string>) =>
  uploadBytes(fileRef(storage, path), new Uint8Array([1, 2, 3]), { customMetadata });
it.each([
  ['company', 'companies/company/vergi_levhasi.pdf', 'allowed'],
  ['company', 'companies/company/baska.html', 'storage/unauthorized'],
  ['rival', 'companies/company/vergi_levhasi.pdf', 'storage/unauthorized'],
  ['banned', 'companies/banned/vergi_levhasi.pdf', 'storage/unauthorized'],
  ['company', 'elsewhere/file.pdf', 'storage/unauthorized'],
  ['seafarer', 'documents/seafarer/cv', 'allowed'],
  ['company', 'documents/seafarer/cv', 'storage/unauthorized'],
] as const)('%s uploads %s: %s', async (who, path, result) => {
  expect(await outcome(upload(clients[who], path))).toBe(result);
});

it.each([
  ['passport', { state: 'new' }, 'allowed'],
  ['passport', { state: 'seen' }, 'storage/unauthorized'],
  ['passport', undefined, 'storage/unauthorized'],
  ['resim', { state: 'new' }, 'storage/unauthorized'],
] as const)('a seafarer uploads the paper %s with %j: %s', async (key, notes, result) => {
  expect(await outcome(upload(clients.seafarer, `documents/seafarer/${key}`, notes))).toBe(result);
});

it.each([
  ['company', 'tournaments/company-a1/prize.jpg', 'image/jpeg', 'allowed'],
  ['company', 'tournaments/rival-a1/prize.jpg', 'image/jpeg', 'storage/unauthorized'],
  ['company', 'tournaments/company-a1/prize.jpg', 'image/svg+xml', 'storage/unauthorized'],
  ['seafarer', 'profile_photos/seafarer_1767225600000.webp', 'image/webp', 'allowed'],
  ['seafarer', 'users/seafarer/chat_uploads/1_a.txt', 'text/plain', 'allowed'],
  ['seafarer', 'users/seafarer/certificate/1_a.svg', 'image/svg+xml', 'storage/unauthorized'],
  ['company', 'users/seafarer/certificate/1_a.pdf', 'application/pdf', 'storage/unauthorized'],
  // The server stores them.
  ['company', 'company-photos/company.webp', 'image/webp', 'storage/unauthorized'],
  ['staff', 'chat_uploads/a1/staff/1_ses.webm', 'audio/webm;codecs=opus', 'allowed'],
  ['seafarer', 'chat_uploads/a1/seafarer/1_a.txt', 'text/plain', 'allowed'],
  [
    ...(['seafarer', 'chat_uploads/a1/seafarer/1_a.xlsx'] as const),
    ...(['application/vnd.openxmlformats-officedocument.spreadsheetml.sheet', 'allowed'] as const),
  ],
  ['seafarer', 'chat_uploads/a1/seafarer/1_b.txt', 'text/plain; charset=utf-8', 'allowed'],
  ['seafarer', 'chat_uploads/a1/seafarer/1_a.html', 'text/html', 'storage/unauthorized'],
  // After a comma browsers read another type.
  ['seafarer', 'chat_uploads/a1/seafarer/2_a.txt', 'text/plain;a=b, text/html', 'storage/unauthorized'],
  ['seafarer', 'chat_uploads/a1/seafarer/2_a.mp3', 'audio/mpeg, text/html', 'storage/unauthorized'],
  // No type at all, so that they would guess one.
  ['seafarer', 'chat_uploads/a1/seafarer/3_a.mp3', 'audio/ mpeg', 'storage/unauthorized'],
  ['rival', 'chat_uploads/a1/staff/1_ses.webm', 'audio/webm;codecs=opus', 'storage/unauthorized'],
  ['company', 'ships/9074729_1767225600000.webp', 'image/webp', 'storage/unauthorized'],
  ['seafarer', 'profile_photos/company_1767225600000.webp', 'image/webp', 'storage/unauthorized'],
] as const)('%s uploads %s as %s: %s', async (who, path, contentType, result) => {
  const target = fileRef(clients[who].storage, path);
  const add = () =>
    uploadBytes(target, new Uint8Array(3), { contentType }).then(() => getDownloadURL(target));
  expect(await outcome(add())).toBe(result);
});

it('shows the questions of an exam to everybody who is signed in', async () => {
  const look = ({ storage }: Client) => outcome(getDownloadURL(fileRef(storage, 'exams/not-there.json')));
  expect(await look(clients.seafarer)).toBe('storage/object-not-found');
  expect(await look(clients.guest)).toBe('storage/unauthorized');
});

it('shows company documents to that company only', async () => {
  const path = 'companies/company/faaliyet_belgesi.pdf';
  await upload(clients.company, path);
  expect(await getDownloadURL(fileRef(clients.company.storage, path))).toMatch(/^http/);
  expect(await outcome(getDownloadURL(fileRef(clients.rival.storage, path)))).toBe('storage/unauthorized');
});

it.each([
  ['seafarer', 'documents/seafarer/cv', 8],
  ['seafarer', 'documents/seafarer/passport', 50],
  ['company', 'companies/company/vergi_levhasi.pdf', 50],
] as const)(
  'keeps what a browser could run, and too large a file, out: %s %s of %i MB',
  async (who, path, most) => {
    const add = (size: number, contentType: string) =>
      outcome(
        uploadBytes(fileRef(clients[who].storage, path), new Uint8Array(size), {
          contentType,
          customMetadata: { state: 'new' },
        }),
      );
    expect(await add(most * 1024 * 1024, 'application/pdf')).toBe('allowed');
    expect(await add(most * 1024 * 1024 + 1, 'application/pdf')).toBe('storage/unauthorized');
    expect(await add(9, 'text/html')).toBe('storage/unauthorized');
    expect(await outcome(getDownloadURL(fileRef(clients.rival.storage, path)))).toBe('storage/unauthorized');
  },
);

it.each([
  ['1767225600000_güverte 1.jpg', { contentType: 'image/jpeg' }, 3, 'allowed'],
  ['1_tam.png', { contentType: 'image/png' }, 10 * 1024 * 1024, 'allowed'],
  ['1_buyuk.png', { contentType: 'image/png' }, 10 * 1024 * 1024 + 1, 'storage/unauthorized'],
  ['1_belge.pdf', { contentType: 'application/pdf' }, 3, 'storage/unauthorized'],
  ['1_turu_yok', {}, 3, 'storage/unauthorized'],
  ['1_cizim.svg', { contentType: 'image/svg+xml' }, 3, 'storage/unauthorized'],
  ['adsiz.png', { contentType: 'image/png' }, 3, 'storage/unauthorized'],
  ['alt/1_a.png', { contentType: 'image/png' }, 3, 'storage/unauthorized'],
])(
  'a guest adds the photo %s %j of %i bytes to a contact message: %s',
  { retry: 0 },
  async (name, meta, size, result) => {
    const target = fileRef(clients.guest.storage, `contact_images/${name}`);
    const add = () => uploadBytes(target, new Uint8Array(size), meta).then(() => getDownloadURL(target));
    expect(await outcome(add())).toBe(result);
    // Nobody takes the place of a photo that is there.
    expect(await outcome(add())).toBe('storage/unauthorized');
  },
);
