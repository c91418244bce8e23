/*
 * Tests the local web server without the desktop program around it. Most tests write a small site
 * to a temporary folder, serve it on a port that the system picks, and compare the raw answers to
 * single requests. The last one uses the program's fixed port instead, to watch the server wait
 * for it.
 */
import { once } from 'node:events';
import { mkdirSync, symlinkSync, writeFileSync } from 'node:fs';
import { createServer, get, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { dirname, join } from 'node:path';
import { text } from 'node:stream/consumers';
import { expect, onTestFinished, test, vi } from 'vitest';
import { LOCAL_PORT } from '../src/addresses';
import { startLocalServer } from '../src/server';
import { serveWebFiles } from '../src/webFiles';
import { temporaryFolder } from './program';

const PAGE = '<!doctype html><html><head><title>Keldo</title></head><body></body></html>';
/**
 * The folder web-secret begins with the same letters as web, so a check that merely compares the
 * start of a path would let it through.
 */
const FILES = {
  'web/index.html': PAGE,
  'web/map.html': '<title>Harita</title>',
  'web/service-worker.js': 'worker',
  'web/manifest.json': '{}',
  'web/photo.jpeg': 'jpeg',
  'web/LOGO.PNG': 'png',
  'web/assets/font.woff2': 'font',
  'web/static/app-1f2e.js': 'script',
  'web-secret/key.txt': 'secret',
  'secret.txt': 'secret',
};

function makeSite() {
  const folder = temporaryFolder();
  for (const [name, content] of Object.entries(FILES)) {
    mkdirSync(dirname(join(folder, name)), { recursive: true });
    writeFileSync(join(folder, name), content);
  }
  // A link inside the served folder that leads out of it: its own path looks harmless, so the
  // target has to be checked too.
  symlinkSync(join(folder, 'secret.txt'), join(folder, 'web/link.txt'));
  return join(folder, 'web');
}

/**
 * Returns a function that sends one request to a fresh server. Without a shared agent each request
 * has its own connection, so none is kept alive when the test closes the server.
 */
async function serve(folder: string, backend?: string) {
  const server = createServer(serveWebFiles(folder, backend)).listen(0, '127.0.0.1');
  onTestFinished(() => void server.close());
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  /** Sends the target as it stands: a browser would tidy it up first. */
  return async (target: string) => {
    const [response] = (await once(get({ port, path: target, agent: false }), 'response')) as [
      IncomingMessage,
    ];
    const { statusCode: status, headers } = response;
    return { status, type: headers['content-type'], headers, body: await text(response) };
  };
}

const HTML = 'text/html; charset=utf-8';
const SCRIPT = 'text/javascript; charset=utf-8';
const BYTES = 'application/octet-stream';

test('answers each address with its file, its page or nothing', async () => {
  const ask = await serve(makeSite());
  // A last part without a dot gets the page, even for a folder such as /assets; with a dot it must
  // be a file, so /job/a.b is 404. Extensions match in either case, and .jpeg goes out as plain
  // bytes. The last address is answered from service-worker.js. A null type is not compared.
  const cases: [target: string, status: number, type: string | null, body: string][] = [
    ['/', 200, HTML, PAGE],
    ['/jobs?lang=en', 200, HTML, PAGE],
    ['/job/abc', 200, HTML, PAGE],
    ['/(company)', 200, HTML, PAGE],
    ['/assets', 200, HTML, PAGE],
    ['/index.html', 200, HTML, PAGE],
    ['/map.html?x=1', 200, HTML, '<title>Harita</title>'],
    ['/job/a.b', 404, null, 'Not Found'],
    ['/photo.jpeg', 200, BYTES, 'jpeg'],
    ['/LOGO.PNG', 200, 'image/png', 'png'],
    ['/assets/font.woff2', 200, 'font/woff2', 'font'],
    ['/static/../manifest.json', 200, 'application/json; charset=utf-8', '{}'],
    ['/firebase-messaging-sw.js', 200, SCRIPT, 'worker'],
  ];
  for (const [target, status, type, body] of cases) {
    const answer = await ask(target);
    expect([target, answer.status, answer.body]).toEqual([target, status, body]);
    if (type) expect([target, answer.type]).toEqual([target, type]);
  }
});

test('lets only hashed files be kept, and the worker serve the whole site', async () => {
  const ask = await serve(makeSite());
  // A name with a hash changes with its content, so a copy may be kept for a year; manifest.json
  // keeps its name and gets no such header.
  const script = await ask('/static/app-1f2e.js');
  expect(script.headers['cache-control']).toBe('public, max-age=31536000, immutable');
  expect((await ask('/manifest.json')).headers['cache-control']).toBeUndefined();
  expect((await ask('/firebase-messaging-sw.js')).headers['service-worker-allowed']).toBe('/');
});

test('survives hostile targets and never leaves its folder', async () => {
  const ask = await serve(makeSite());
  const targets = [
    '//',
    '/%',
    '/%00',
    '/../secret.txt',
    '/..%2fsecret.txt',
    '/static/..%2f..%2fsecret.txt',
    '/%2e%2e%2fsecret.txt',
    '/..%252fsecret.txt',
    '/..%5csecret.txt',
    '/..%2fweb-secret%2fkey.txt',
    '/link.txt',
    'http://[/',
  ];
  for (const target of targets) {
    const { status, body } = await ask(target);
    // Refusing a target and answering with the page are both fine. A refusal compares '' with '',
    // while a 200 must carry exactly PAGE, so a leaked file or the word 'secret' fails.
    expect([target, status === 200 ? body : '']).toEqual([target, status === 200 ? PAGE : '']);
  }
  // The server must still answer after all of these, the malformed ones included.
  expect((await ask('/')).status).toBe(200);
});

test('answers with an error while there is no interface to serve', async () => {
  const ask = await serve(join(temporaryFolder(), 'missing'));
  // A missing page means that the interface itself is absent, hence 500; a missing file stays an
  // ordinary 404.
  expect((await ask('/')).status).toBe(500);
  expect((await ask('/app.js')).status).toBe(404);
});

test('names a local backend to the page before its scripts', async () => {
  const ask = await serve(makeSite(), '127.0.0.1:9199');
  const { body, type } = await ask('/jobs');
  expect(type).toBe(HTML);
  // The script must stand directly after the head tag, because scripts run in document order and
  // later ones read the value.
  expect(body).toContain('<head><script>globalThis.keldoBackend="127.0.0.1:9199"</script><title>');
});

test('waits for the port while another process holds it', async () => {
  const lines: string[] = [];
  // Collects the messages instead of printing them. The console is shared, so the spy is removed
  // when the test ends.
  const log = vi.spyOn(console, 'log').mockImplementation((line) => void lines.push(line));
  onTestFinished(() => log.mockRestore());
  const holder = createServer().listen(LOCAL_PORT, '127.0.0.1');
  await once(holder, 'listening');
  // The port comes free after 1,200 ms. Three tries fail by then and the fourth succeeds, so the
  // messages stop at (3/12); another retry interval would need another delay here.
  setTimeout(() => holder.close(), 1_200);

  const server = await startLocalServer();
  server.close();
  expect(lines).toEqual([
    '[Keldo] Port 47832 mesgul, tekrar deneniyor (1/12)',
    '[Keldo] Port 47832 mesgul, tekrar deneniyor (2/12)',
    '[Keldo] Port 47832 mesgul, tekrar deneniyor (3/12)',
    '[Keldo] Yerel sunucu: http://localhost:47832',
  ]);
});
