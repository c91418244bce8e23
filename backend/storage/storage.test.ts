import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { createUserWithEmailAndPassword } from 'firebase/auth';
import { httpsCallable } from 'firebase/functions';
import {
  deleteObject,
  getBytes,
  getDownloadURL,
  getMetadata,
  listAll,
  ref,
  updateMetadata,
  uploadBytes,
  uploadBytesResumable,
} from 'firebase/storage';
import { getStorage } from 'firebase-admin/storage';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { openDb } from '../db.js';
import { type Client, codeOf, emptyFolder, PAGE, RunningBackend } from '../testing/runningBackend.js';
import { ObjectStore } from './objectStore.js';

let backend: RunningBackend;
let owner: Client;
let home: string;

beforeAll(async () => {
  backend = await RunningBackend.start();
  owner = backend.client();
  home = `files/${(await createUserWithEmailAndPassword(owner.auth, 'ada@test.example', 'deniz-yolu')).user.uid}`;
});
afterAll(() => backend?.stop());

const place = (name: string, who = owner) => ref(who.storage, `${home}/${name}`);
const text = (content: string) => new TextEncoder().encode(content);
const read = async (name: string) => Buffer.from(await getBytes(place(name))).toString();

it('keeps files, their metadata and their folders', async () => {
  await uploadBytes(place('cv/özgeçmiş 1.pdf'), text('one'), {
    contentType: 'application/pdf',
    customMetadata: { a: '1' },
  });
  await uploadBytes(place('cv/özgeçmiş 1.pdf'), text('two'), {
    contentType: 'application/pdf',
    customMetadata: { a: '1' },
  });
  expect(await read('cv/özgeçmiş 1.pdf')).toBe('two');
  await updateMetadata(place('cv/özgeçmiş 1.pdf'), { customMetadata: { b: '2' }, cacheControl: 'no-store' });
  expect(await getMetadata(place('cv/özgeçmiş 1.pdf'))).toMatchObject({
    size: 3,
    contentType: 'application/pdf',
    cacheControl: 'no-store',
    customMetadata: { a: '1', b: '2' },
  });
  const { prefixes, items } = await listAll(ref(owner.storage, home));
  expect([prefixes.map(({ name }) => name), items]).toEqual([['cv'], []]);
  await deleteObject(place('cv/özgeçmiş 1.pdf'));
  expect(await codeOf(getMetadata(place('cv/özgeçmiş 1.pdf')))).toBe('storage/object-not-found');
});

it('asks the rules on each step; only a download address needs none', async () => {
  const stranger = backend.client();
  await uploadBytes(place('own.txt'), text('mine'));
  const address = await getDownloadURL(place('own.txt'));
  expect(await (await fetch(address)).text()).toBe('mine');
  expect((await fetch(address.replace(/token=.*/, 'token=guess'))).status).toBe(403);
  const foreign = place('own.txt', stranger);
  const refused = await Promise.all([
    codeOf(getMetadata(foreign)),
    codeOf(uploadBytes(foreign, text('theirs'))),
    codeOf(deleteObject(foreign)),
    codeOf(listAll(ref(stranger.storage, home))),
    codeOf(uploadBytes(place('big'), new Uint8Array(1024 * 1024))),
  ]);
  expect(new Set(refused)).toEqual(new Set(['storage/unauthorized']));
});

it('goes on with an upload in pieces after the backend was killed', async () => {
  const bytes = new Uint8Array(900_000).map((_, i) => i % 251);
  const task = uploadBytesResumable(place('large.bin'), bytes);
  await new Promise<void>((resolve) => {
    task.on('state_changed', ({ bytesTransferred }) => {
      if (bytesTransferred > 0) resolve();
    });
  });
  await backend.end('SIGKILL');
  await backend.start();
  await task;
  expect(Buffer.from(await getBytes(place('large.bin'))).equals(Buffer.from(bytes))).toBe(true);
});

it('opens one file to whoever has a signed link, until the link ends', async () => {
  const name = `${home}/özel 1.txt`;
  await uploadBytes(ref(owner.storage, name), text('for a while'));
  await uploadBytes(ref(owner.storage, `${home}/other.txt`), text('not for you'));
  const linkFor = async (life: number) =>
    (await httpsCallable<object, string>(owner.functions, 'link')({ name, life })).data;
  const link = await linkFor(60_000);
  const answer = await fetch(link, { headers: { origin: PAGE, 'sec-fetch-site': 'cross-site' } });
  expect([await answer.text(), answer.headers.get('content-length')]).toEqual(['for a while', '11']);
  expect(answer.headers.get('access-control-allow-origin')).toBe(PAGE);
  const statusOf = async (address: string, method = 'GET') => (await fetch(address, { method })).status;
  expect(await statusOf(link.replace(/[^/]+\.txt/, 'other.txt'))).toBe(403);
  expect(await statusOf(link.replace('Expires=60', 'Expires=600'))).toBe(403);
  expect(await statusOf(link.replace(/Signature=\w+/, 'Signature='))).toBe(403);
  expect(await statusOf(link, 'DELETE')).toBe(403);
  const short = await linkFor(1000);
  await vi.waitFor(async () => expect(await statusOf(short)).toBe(400), 3000);
});

/** An upload in pieces, spoken by hand. */
async function beginUpload(name: string, size: number) {
  const token = await owner.auth.currentUser!.getIdToken();
  const ask = (address: string, command: string, more: Record<string, string>, body?: string) =>
    fetch(address, {
      method: 'POST',
      headers: {
        authorization: `Firebase ${token}`,
        'x-goog-upload-protocol': 'resumable',
        'x-goog-upload-command': command,
        ...more,
      },
      body,
    });
  const files = `${backend.address}/v0/b/demo-keldo.appspot.com/o`;
  const start = await ask(`${files}?name=${encodeURIComponent(`${home}/${name}`)}`, 'start', {
    'x-goog-upload-header-content-length': String(size),
  });
  const address = start.headers.get('x-goog-upload-url')!;
  return (command: string, offset: number, body: string) =>
    ask(address, command, { 'x-goog-upload-offset': String(offset) }, body);
}

it('takes no more bytes than the rules were asked about, and keeps none of them', async () => {
  const files = () => readdirSync(join(backend.folder, 'files')).length;
  const before = files();
  const send = await beginUpload('sly', 10);
  expect((await send('upload, finalize', 0, 'more than ten bytes')).status).toBe(413);
  expect(await codeOf(getMetadata(place('sly')))).toBe('storage/object-not-found');
  expect(files()).toBe(before);
});

it('keeps no bytes of an upload that it cannot finish', async () => {
  const folder = emptyFolder();
  const db = openDb(folder);
  const objects = new ObjectStore(db, folder);
  db.exec('DROP TABLE objects');
  await expect(objects.write('bucket', 'name', {}, Buffer.from('lost'))).rejects.toThrow('objects');
  expect(readdirSync(join(folder, 'files'))).toEqual([]);
  db.close();
});

it('lets the database end at once after a list that was not read to its end', () => {
  const folder = emptyFolder();
  const db = openDb(folder);
  const put = db.prepare("INSERT INTO objects(bucket, name, json) VALUES('b', ?, ?)");
  for (let i = 100; i < 400; i++) put.run(`a/${i}`, JSON.stringify({ meta: { name: `a/${i}` } }));
  const { items, nextPageToken } = new ObjectStore(db, folder).list('b', new URLSearchParams('maxResults=1'));
  expect([items, nextPageToken]).toEqual([[{ name: 'a/100' }], 'a/101']);
  expect(() => db.pragma('wal_checkpoint(TRUNCATE)')).not.toThrow();
  db.close();
});

it('takes a piece again when its answer was lost on the way', async () => {
  const send = await beginUpload('twice', 6);
  expect((await send('upload', 0, 'abc')).status).toBe(200);
  expect((await send('upload', 4, 'ef')).status).toBe(400);
  for (const _ of ['first', 'again']) {
    const answer = await send('upload, finalize', 0, 'abcdef');
    expect(answer.headers.get('x-goog-upload-status')).toBe('final');
    expect(await answer.json()).toMatchObject({ size: '6' });
  }
  expect(await read('twice')).toBe('abcdef');
});

it.each([
  ['text/html', 'inline', 'attachment', true],
  ['image/svg+xml', 'inline', 'attachment', true],
  ['text/plain\r\nX-Bad: 1', undefined, 'attachment', true],
  ['image/png', undefined, 'inline', true],
  ['application/pdf', 'attachment; filename="a.pdf"', 'attachment', false],
  ['application/pdf', undefined, 'inline', false],
])(
  'serves %j so that it cannot act for the reader',
  async (contentType, contentDisposition, kind, sandbox) => {
    await uploadBytes(place('shown'), text('<script>alert(1)</script>'), { contentType, contentDisposition });
    const { headers } = await fetch(await getDownloadURL(place('shown')));
    expect(headers.get('x-content-type-options')).toBe('nosniff');
    expect(headers.get('content-disposition')!.split(';')[0]).toBe(kind);
    expect(headers.get('content-security-policy')?.startsWith('sandbox;') ?? false).toBe(sandbox);
    expect(headers.get('x-bad')).toBeNull();
  },
);

it('gives parts of a file, as players ask for them', async () => {
  await uploadBytes(place('film'), text('0123456789'));
  const address = await getDownloadURL(place('film'));
  const part = async (range: string) => {
    const answer = await fetch(address, { headers: { range } });
    return `${answer.status} ${answer.headers.get('content-range')} ${answer.ok ? await answer.text() : ''}`;
  };
  expect(await part('bytes=2-4')).toBe('206 bytes 2-4/10 234');
  expect(await part('bytes=-3')).toBe('206 bytes 7-9/10 789');
  expect(await part('bytes=20-')).toMatch(/^416/);
});

it('serves the server library', async () => {
  const bucket = getStorage(backend.admin()).bucket();
  await bucket.file('admin/a.txt').save('hello', { resumable: false, contentType: 'text/plain' });
  await bucket.file('admin/b.txt').save('in pieces', { resumable: true });
  const [files] = await bucket.getFiles({ prefix: 'admin/' });
  const contents = await Promise.all(files.map(async (file) => String((await file.download())[0])));
  expect(contents).toEqual(['hello', 'in pieces']);
  await bucket.deleteFiles({ prefix: 'admin/' });
  expect((await bucket.file('admin/a.txt').exists())[0]).toBe(false);
});

it('lets the server library go on after a broken line', async () => {
  const headers = { 'x-goog-api-client': 'test' };
  const start = await fetch(
    `${backend.address}/upload/storage/v1/b/demo-keldo.appspot.com/o?uploadType=resumable&name=broken`,
    { method: 'POST', headers },
  );
  const address = start.headers.get('location')!;
  const put = (range: string, body?: string | ReadableStream) =>
    fetch(address, {
      method: 'PUT',
      headers: { ...headers, 'content-range': range },
      body,
      duplex: 'half',
    } as RequestInit);
  const half = new ReadableStream({
    async start(line) {
      line.enqueue(text('abc'));
      await new Promise((done) => setTimeout(done, 200));
      line.error(new Error('cut'));
    },
  });
  await expect(put('bytes 0-*/*', half)).rejects.toThrow();
  const asked = await put('bytes */*');
  expect([asked.status, asked.headers.get('range')]).toEqual([308, 'bytes=0-2']);
  expect(await (await put('bytes 3-*/*', 'def')).json()).toMatchObject({ name: 'broken', size: '6' });
});
