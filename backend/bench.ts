import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { build } from 'esbuild';
import {
  collection,
  doc,
  type Firestore,
  limit,
  onSnapshot,
  orderBy,
  query,
  setDoc,
  terminate,
  where,
} from 'firebase/firestore';
import { type Browser, chromium, type Page } from 'playwright-core';
import { CHROMIUM_FLAGS, findChromium } from '../build/chromium.mjs';
import { openDb } from './db.js';
import { DocStore } from './firestore/store.js';
import { connectClient, temporaryFolder } from './testing/clients.js';
import { PROJECT } from './testing/project.js';

const DOCUMENTS = 10_000;
const WRITES = 200;
const PAUSE_MS = 40;
const QUERIES = 60;
const STARTS = 5;
const FEEDS = 200;
const CLIENTS = 10;
const POSTS = 40;

/** Milliseconds from a write in one browser until a listener in another one shows it. */
export async function measureWriteToListener(): Promise<{ median: number; p95: number }> {
  const folder = temporaryFolder();
  const server = await start('testing/documentServer.ts', folder.path, '0');
  const pages = await servePage();
  const browsers: Browser[] = [];
  try {
    const open = async () => {
      const browser = await chromium.launch({ executablePath: findChromium(), args: CHROMIUM_FLAGS });
      browsers.push(browser);
      const page = await browser.newPage();
      await page.goto(`http://127.0.0.1:${pages.port}`);
      await page.evaluate(`benchPage.connect(${server.port})`);
      return page;
    };
    const [writer, listener] = [await open(), await open()];
    await listener.evaluate('benchPage.listen()');
    const times: number[] = [];
    // The first ones open the streams and the databases of the browsers.
    for (let i = -10; i < WRITES; i++) {
      const time = await timeOfWrite(writer, listener, i);
      if (i >= 0) times.push(time);
      await new Promise((done) => setTimeout(done, PAUSE_MS));
    }
    return { median: quantile(times, 0.5), p95: quantile(times, 0.95) };
  } finally {
    await Promise.all(browsers.map((browser) => browser.close()));
    pages.stop();
    await stop(server.process);
    folder.remove();
  }
}

async function timeOfWrite(writer: Page, listener: Page, message: number): Promise<number> {
  const [heard, sent] = await Promise.all([
    listener.evaluate(`benchPage.heard(${message})`),
    writer.evaluate(`benchPage.write(${message})`),
  ]);
  return (heard as number) - (sent as number);
}

/** Milliseconds from a new post until the last of 200 feeds over 10,000 posts shows it; 95 of 100 posts are faster. */
export async function measurePostToFeeds(): Promise<number> {
  const folder = temporaryFolder();
  fill(folder.path);
  const server = await start('testing/documentServer.ts', folder.path, '0');
  const clients = Array.from({ length: CLIENTS }, () => connectClient(server.port));
  const feeds = await Promise.all(
    Array.from({ length: FEEDS }, (_, i) => openFeed(clients[i % CLIENTS]!, 20 + Math.floor(i / CLIENTS))),
  );
  const times: number[] = [];
  for (let post = 0; post < POSTS; post++) {
    const shown = Promise.all(feeds.map((feed) => feed.showing(post)));
    const begin = performance.now();
    await setDoc(doc(clients[0]!, `jobs/new${post}`), { post, salary: 10_000 + post, status: 'active' });
    await shown;
    times.push(performance.now() - begin);
  }
  await Promise.all(clients.map(terminate));
  await stop(server.process);
  folder.remove();
  return quantile(times, 0.95);
}

/** Each of a client's feeds has a length of its own, or they would share one listener. */
function openFeed(db: Firestore, length: number) {
  const best = [where('status', '==', 'active'), orderBy('salary', 'desc'), limit(length)];
  let newest = -1;
  let tell = () => {};
  const feed = {
    showing: (post: number) =>
      new Promise<void>((resolve) => {
        tell = () => newest >= post && resolve();
        tell();
      }),
  };
  return new Promise<typeof feed>((resolve, reject) => {
    onSnapshot(
      query(collection(db, 'jobs'), ...best),
      ({ docs }) => {
        newest = docs[0]!.get('post') ?? -1;
        tell();
        resolve(feed);
      },
      reject,
    );
  });
}

/** Milliseconds for a filtered, ordered query over 10,000 documents, sent and answered over HTTP. */
export async function measureQuery(): Promise<number> {
  const folder = temporaryFolder();
  fill(folder.path);
  const server = await start('testing/documentServer.ts', folder.path, '0');
  const field = (fieldPath: string) => ({ field: { fieldPath } });
  const structuredQuery = {
    from: [{ collectionId: 'jobs' }],
    where: { fieldFilter: { ...field('status'), op: 'EQUAL', value: { stringValue: 'active' } } },
    orderBy: [{ ...field('salary'), direction: 'DESCENDING' }],
    limit: 20,
  };
  const times: number[] = [];
  for (let i = 0; i < QUERIES; i++) {
    const begin = performance.now();
    const response = await fetch(`http://127.0.0.1:${server.port}/v1/${ROOT}:runQuery`, {
      method: 'POST',
      body: JSON.stringify({ structuredQuery }),
    });
    const found = (await response.json()) as unknown[];
    if (found.length !== 20) throw new Error(`The query found ${found.length} documents instead of 20.`);
    times.push(performance.now() - begin);
  }
  await stop(server.process);
  folder.remove();
  return quantile(times, 0.5);
}

/** Milliseconds from the command until the backend answers, with 10,000 documents in its data folder. */
export async function measureStartUp(): Promise<number> {
  const folder = temporaryFolder();
  fill(folder.path);
  const times: number[] = [];
  for (let i = 0; i < STARTS; i++) {
    const begin = performance.now();
    const { process } = await start('main.ts', '--port', '0', '--data', folder.path);
    times.push(performance.now() - begin);
    await stop(process);
  }
  folder.remove();
  return quantile(times, 0.5);
}

const ROOT = `projects/${PROJECT}/databases/default/documents`;

function fill(folder: string): void {
  const db = openDb(folder);
  const store = new DocStore(db);
  const version = store.nextVersion();
  const changes = Array.from({ length: DOCUMENTS }, (_, i) => {
    const name = `${ROOT}/jobs/j${i}`;
    const fields = {
      description: { stringValue: 'Deneyimli ve belgeleri tam personel aranıyor. '.repeat(8) },
      salary: { integerValue: String((i * 7919) % 9000) },
      status: { stringValue: i % 3 ? 'active' : 'closed' },
      title: { stringValue: `İlan ${i}` },
    };
    return { name, before: null, after: { name, fields, created: version, updated: version }, version };
  });
  store.commit(changes, version);
  db.close();
}

/** Runs one of the backend's programs until it says that it is ready. */
async function start(program: string, ...args: string[]): Promise<{ process: ChildProcess; port: number }> {
  const file = join(import.meta.dirname, program);
  const child = spawn(process.execPath, ['--import', 'tsx', file, ...args], {
    cwd: join(import.meta.dirname, '..'),
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  for await (const line of createInterface(child.stdout)) {
    const port = /^ready .*?(\d+)$/.exec(line)?.[1];
    if (port) return { process: child, port: Number(port) };
  }
  throw new Error(`${program} did not start.`);
}

async function stop(child: ChildProcess): Promise<void> {
  const ended = once(child, 'exit');
  child.kill();
  await ended;
}

async function servePage(): Promise<{ port: number; stop(): void }> {
  const entry = join(import.meta.dirname, 'testing/benchPage.ts');
  const { outputFiles } = await build({ entryPoints: [entry], bundle: true, write: false, format: 'esm' });
  const html = `<!doctype html><meta charset="utf-8"><title>Bench</title><script type="module">${outputFiles[0]!.text.replaceAll('</script', '<\\/script')}</script>`;
  const server = createServer((_, res) => res.setHeader('Content-Type', 'text/html').end(html));
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return { port: (server.address() as AddressInfo).port, stop: () => server.close() };
}

const quantile = (values: number[], share: number) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length * share)]!;
