import { connect } from 'node:net';
import { createUserWithEmailAndPassword } from 'firebase/auth';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { WebSocket } from 'ws';
import { PAGE, RunningBackend } from './testing/runningBackend.js';

let backend: RunningBackend;
beforeAll(async () => {
  backend = await RunningBackend.start();
});
afterAll(() => backend?.stop());

const DOCUMENTS = '/v1/projects/demo-keldo/databases/default/documents';
const SIGN_IN = '/identitytoolkit.googleapis.com/v1';
const OWNER = { authorization: 'Bearer owner' };

interface Attack {
  method?: string;
  path: string;
  headers?: Record<string, string>;
  body?: string;
  status: number;
}

/** Written byte by byte, since HTTP libraries mend or refuse much of this. */
function send({ method = 'POST', path, headers = {}, body = '' }: Attack): Promise<number> {
  const lines = Object.entries({
    host: `127.0.0.1:${backend.port}`,
    'content-length': String(body.length),
    ...headers,
  });
  return raw(
    `${method} ${path} HTTP/1.1\r\n${lines.map(([k, v]) => `${k}: ${v}\r\n`).join('')}Connection: close\r\n\r\n${body}`,
  );
}

function raw(text: string): Promise<number> {
  return new Promise((resolve) => {
    let answer = '';
    const socket = connect(backend.port, '127.0.0.1', () => socket.write(text, 'latin1'));
    socket.on('data', (data) => {
      answer += data;
      const status = /^HTTP\/1.1 (\d+)/.exec(answer)?.[1];
      if (status) {
        socket.destroy();
        resolve(Number(status));
      }
    });
    socket.on('error', () => {});
    socket.on('close', () => resolve(0));
  });
}

it('lets who sends far too much read that it was too much', async () => {
  const body = 'x'.repeat(30_000_000);
  const answer = await fetch(`${backend.address}${SIGN_IN}/accounts:signUp`, { method: 'POST', body });
  expect(answer.status).toBe(413);
});

it.each<[string, Attack]>([
  [
    'a page of another origin',
    { path: `${SIGN_IN}/accounts:signUp`, headers: { origin: 'https://evil.example' }, status: 403 },
  ],
  ['a sandboxed page', { path: `${SIGN_IN}/accounts:signUp`, headers: { origin: 'null' }, status: 403 }],
  [
    'a foreign name for this machine',
    { path: `${SIGN_IN}/accounts:signUp`, headers: { host: 'evil.example:9199' }, status: 403 },
  ],
  [
    'an uploaded page in the own origin',
    { path: `${SIGN_IN}/accounts:signUp`, headers: { origin: 'OWN' }, status: 403 },
  ],
  [
    'the interface with full rights',
    { path: `${DOCUMENTS}:runQuery`, headers: { ...OWNER, origin: PAGE }, status: 403 },
  ],
  [
    'full rights under another name',
    {
      path: `${DOCUMENTS}:runQuery`,
      headers: { authorization: 'Firebase owner', origin: PAGE },
      status: 403,
    },
  ],
  [
    'full rights under another name, no page',
    { path: `${DOCUMENTS}:runQuery`, headers: { authorization: 'Firebase owner' }, body: '{}', status: 401 },
  ],
  [
    'a link with full rights',
    {
      method: 'GET',
      path: `${SIGN_IN}/v1/projects/demo-keldo/accounts:batchGet`,
      headers: { ...OWNER, 'sec-fetch-site': 'cross-site' },
      status: 403,
    },
  ],
  [
    'account list without rights',
    { method: 'GET', path: `${SIGN_IN}/v1/projects/demo-keldo/accounts:batchGet`, status: 403 },
  ],
  [
    'server files from a page',
    {
      method: 'GET',
      path: '/b/demo-keldo.appspot.com/o',
      headers: { origin: PAGE, 'x-goog-api-client': 'x' },
      status: 403,
    },
  ],
  ['server files by a bare link', { method: 'GET', path: '/b/demo-keldo.appspot.com/o', status: 403 }],
  [
    'server files by another spelling',
    { method: 'GET', path: '/%62/demo-keldo.appspot.com/o', headers: { origin: PAGE }, status: 404 },
  ],
  [
    'a document without a token',
    {
      path: `${DOCUMENTS}:batchGet`,
      body: '{"documents":["projects/demo-keldo/databases/default/documents/open/a"]}',
      status: 403,
    },
  ],
  [
    'a forged token',
    {
      path: `${DOCUMENTS}:batchGet`,
      headers: { authorization: 'Bearer e30.eyJ1c2VyX2lkIjoiYSJ9.' },
      body: '{"documents":[]}',
      status: 401,
    },
  ],
  ['broken JSON', { path: `${SIGN_IN}/accounts:signUp`, body: '{"email":', status: 400 }],
  ['a list for an object', { path: `${SIGN_IN}/accounts:signUp`, body: '[]', status: 400 }],
  [
    'wrong types',
    { path: `${SIGN_IN}/accounts:signUp`, body: '{"email":{"a":1},"password":[1]}', status: 400 },
  ],
  ['a method from the prototype', { path: `${SIGN_IN}/constructor`, body: '{}', status: 400 }],
  [
    'a huge body',
    { path: `${SIGN_IN}/accounts:signUp`, headers: { 'content-length': '99999999999' }, status: 413 },
  ],
  ['a query as large as a commit', { path: `${DOCUMENTS}:runQuery`, body: '['.repeat(3e6), status: 413 }],
  ['an unknown method', { method: 'BREW', path: '/', status: 400 }],
  ['an unknown address', { path: '/nothing/here', status: 404 }],
  ['no path', { path: 'http://127.0.0.1/v0/b/x/o', status: 400 }],
  ['half a percent sign', { method: 'GET', path: '/v0/b/bucket/o/%E0%A4%A', status: 400 }],
  [
    'a name that climbs',
    { method: 'GET', path: '/v0/b/..%2F..%2F/o/..%2F..%2F..%2Fetc%2Fpasswd?alt=media', status: 403 },
  ],
  ['a dot for a name', { path: '/v0/b/bucket/o?name=..', status: 400 }],
  ['a zero in a name', { path: '/v0/b/bucket/o?name=a%00b', status: 400 }],
  [
    'multipart without parts',
    {
      path: '/v0/b/bucket/o?name=a',
      headers: { 'content-type': 'multipart/related; boundary=x' },
      body: 'abc',
      status: 400,
    },
  ],
  [
    'an upload that never began',
    {
      path: '/v0/b/bucket/o?name=a&upload_id=1',
      headers: { 'x-goog-upload-command': 'upload' },
      status: 404,
    },
  ],
  ['an unknown channel', { path: '/google.firestore.v1.Firestore/Listen/channel?SID=1', status: 400 }],
  [
    'a sign-in window for another page',
    { method: 'GET', path: '/emulator/auth/handler?redirectUrl=https://evil.example/', status: 403 },
  ],
  [
    'a letter that was never written',
    { method: 'GET', path: '/emulator/auth/action?mode=resetPassword&oobCode=%27--', status: 410 },
  ],
])('answers %s', async (_name, attack) => {
  const headers = Object.fromEntries(
    Object.entries(attack.headers ?? {}).map(([key, value]) => [
      key,
      value === 'OWN' ? backend.address : value,
    ]),
  );
  expect(await send({ ...attack, headers })).toBe(attack.status);
});

it('lives on after garbage on the bare line', async () => {
  await raw('PRI * HTTP/2.0\r\n\r\nSM\r\n\r\n\x00\x00\xff\xff\xff\xff\xff\xff\xff');
  await raw('\x16\x03\x01\x02\x00\x01\x00\x01\xfc\x03\x03');
  await raw('GET / HTTP/1.1\r\nbroken\r\n\r\n');
  const { user } = await createUserWithEmailAndPassword(
    backend.client().auth,
    'ada@test.example',
    'deniz-yolu',
  );
  expect(user.email).toBe('ada@test.example');
});

it('closes realtime lines that talk nonsense, and opens none for foreign pages', async () => {
  const talk = (message: string, origin?: string) =>
    new Promise((resolve) => {
      const line = new WebSocket(`ws://127.0.0.1:${backend.port}/.ws?v=5&ns=demo-keldo`, { origin });
      line.on('open', () => line.send(message));
      line.on('message', (data) => String(data).includes('"r":1') && resolve(JSON.parse(String(data)).d.b.s));
      line.on('close', (code) => resolve(code));
      line.on('error', (error) => resolve(error.message));
    });
  const ask = (a: string, b: unknown) => JSON.stringify({ t: 'd', d: { r: 1, a, b } });
  expect(
    await Promise.all([
      talk('{'),
      talk('null'),
      talk(ask('q', null)),
      talk(ask('p', { p: '/shared/a.b', d: 1 })),
      talk(ask('p', { p: '/shared', d: JSON.parse('{"__proto__":{"x":1}}') })),
      talk(ask('gauth', { cred: 'owner' }), PAGE),
      talk(ask('gauth', { cred: 'owner' })),
      talk('{}', 'https://evil.example'),
    ]),
  ).toEqual([
    1002,
    1002,
    'invalid_path',
    'invalid_path',
    'invalid_path',
    'invalid_token',
    'ok',
    'Unexpected server response: 403',
  ]);
});
