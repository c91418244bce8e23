import { type ChildProcess, spawn } from 'node:child_process';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { doc, getDocFromServer, setDoc, waitForPendingWrites } from 'firebase/firestore';
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { explained, openDb } from './db.js';
import { DocStore } from './firestore/store.js';
import { connectClient, temporaryFolder } from './testing/clients.js';
import { restartablePort } from './testing/port.js';

let folder: ReturnType<typeof temporaryFolder>;
const children: ChildProcess[] = [];
beforeEach(() => {
  folder = temporaryFolder();
});
afterEach(() => {
  for (const child of children.splice(0)) child.kill('SIGKILL');
  folder.remove();
});

const name = (id: string) => `projects/p/databases/default/documents/ships/${id}`;

function fill(ships: number): void {
  const db = openDb(folder.path);
  const store = new DocStore(db);
  const version = store.nextVersion();
  const changes = Array.from({ length: ships }, (_, i) => {
    const fields = { name: { stringValue: `ship ${i}`.repeat(20) } };
    return {
      name: name(`s${i}`),
      before: null,
      version,
      after: { name: name(`s${i}`), fields, created: version, updated: version },
    };
  });
  store.commit(changes, version);
  db.close();
}

describe('a damaged data folder is named and left alone', () => {
  const damages: [string, (healthy: Buffer) => Buffer][] = [
    ['overwritten in the middle', (data) => Buffer.from(data).fill(7, 20_000, 90_000)],
    ['cut off', (data) => data.subarray(0, 30_000)],
    ['another kind of file', () => Buffer.from('Merhaba dünya. '.repeat(500))],
    ['empty', () => Buffer.alloc(0)],
  ];
  it.each(damages)('%s', (_, damage) => {
    fill(1000);
    const file = join(folder.path, 'backend.sqlite');
    writeFileSync(file, damage(readFileSync(file)));
    const before = readFileSync(file);
    expect(() => openDb(folder.path)).toThrow(file);
    expect(readFileSync(file).equals(before)).toBe(true);
  });
});

it('names damaged bytes in a stored text, which would end the process when they are read', () => {
  fill(3);
  const file = join(folder.path, 'backend.sqlite');
  const data = readFileSync(file);
  data[data.indexOf('ship 1ship 1') + 3] = 0xff;
  writeFileSync(file, data);
  expect(() => openDb(folder.path)).toThrow(/damaged: a text in its table "docs"/);
});

it('calls neither a missing right nor a full disk damage', () => {
  const locked = join(folder.path, 'locked');
  mkdirSync(join(locked, 'backend.sqlite'), { recursive: true }); // cannot be opened as a file
  expect(() => openDb(locked)).toThrow(/cannot be opened/);

  const db = openDb(folder.path);
  db.pragma('max_page_count = 1');
  const fill = () => db.exec("INSERT INTO meta(key, value) VALUES('large', hex(zeroblob(1000000)))");
  expect(fill).toThrow('full');
  try {
    fill();
  } catch (error) {
    expect(explained(db, error)).toMatchObject({ message: expect.stringMatching(/cannot be opened.*full/) });
  }
  db.close();
});

it('lets one process at a time work on a data folder', () => {
  const db = openDb(folder.path);
  expect(() => openDb(folder.path)).toThrow('in use');
  db.close();
  openDb(folder.path).close();
});

it('never goes back to an earlier version, whatever the clock says', () => {
  fill(1);
  const db = openDb(folder.path);
  const first = new DocStore(db);
  const ahead = first.nextVersion() + 3_600_000_000;
  first.commit([], ahead);
  expect(new DocStore(db).nextVersion()).toBeGreaterThan(ahead);
  db.close();
});

it('keeps every confirmed write when the process is killed in the middle, and takes the rest later', async () => {
  const run = async (port: number) => {
    const program = join(import.meta.dirname, 'testing/documentServer.ts');
    const child = spawn(process.execPath, ['--import', 'tsx', program, folder.path, String(port)], {
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    children.push(child);
    for await (const line of createInterface(child.stdout))
      return { child, port: Number(line.split(' ')[1]) };
    throw new Error('The server did not start.');
  };
  const { child, port } = await run(restartablePort());
  const client = connectClient(port);
  const confirmed = new Set<string>();
  for (let i = 0; i < 400; i++)
    void setDoc(doc(client, `ships/s${i}`), { i }).then(() => confirmed.add(`s${i}`));
  while (confirmed.size < 50) await new Promise((done) => setTimeout(done, 1));
  child.kill('SIGKILL');
  await new Promise((done) => child.once('exit', done));
  const beforeRestart = [...confirmed];
  expect(beforeRestart.length).toBeLessThan(400);

  const db = openDb(folder.path);
  const store = new DocStore(db);
  const lost = beforeRestart.filter(
    (id) => !store.get(`projects/demo-test/databases/default/documents/ships/${id}`),
  );
  db.close();
  expect(lost).toEqual([]);

  await run(port);
  await waitForPendingWrites(client);
  const stranger = connectClient(port, { forgetful: true });
  expect((await getDocFromServer(doc(stranger, 'ships/s399'))).data()).toEqual({ i: 399 });
});
