import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync, statSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { openDb } from './db.js';
import { restartablePort } from './testing/port.js';
import { emptyFolder, MAIN, RunningBackend, rulesAnd, runMain } from './testing/runningBackend.js';

it('says in one sentence why it cannot start, and ends with 1', async () => {
  const busy = createServer();
  await new Promise<void>((resolve) => busy.listen(0, '127.0.0.1', resolve));
  const { port } = busy.address() as { port: number };
  const damaged = emptyFolder();
  const file = join(damaged, 'backend.sqlite');
  writeFileSync(file, 'This is no database. '.repeat(100));
  const halfDamaged = emptyFolder();
  const db = openDb(halfDamaged);
  db.prepare("INSERT INTO users(uid, json) VALUES('a', '{\"localId\":')").run();
  db.close();
  const starts = await Promise.all([
    runMain(...rulesAnd('--port', String(port), '--data', emptyFolder())),
    runMain(...rulesAnd('--port', '0', '--data', damaged)),
    runMain(...rulesAnd('--port', '0', '--data', halfDamaged)),
    runMain('--firestore-rules', 'missing.rules', '--port', '0', '--data', emptyFolder()),
    runMain('--prot', '1'),
  ]);
  busy.close();
  expect(starts.map(({ code }) => code)).toEqual([1, 1, 1, 1, 1]);
  const [inUse, broken, halfBroken, noRules, noFlag] = starts.map(({ said }) => said);
  expect(inUse).toBe(`Port ${port} is in use. Stop the other program or choose another port with --port.\n`);
  expect(broken).toContain(file);
  expect(halfBroken).toContain(join(halfDamaged, 'backend.sqlite'));
  expect(readFileSync(file, 'utf8')).toMatch(/^This is no database/);
  expect(noRules).toContain('missing.rules');
  expect(noFlag).toContain('--port N');
});

it('makes a damaged key anew in place of calling the data damaged', async () => {
  const backend = await RunningBackend.start();
  const file = join(backend.folder, 'service-account.json');
  const whole = readFileSync(file, 'utf8');
  const place = whole.indexOf('PRIVATE KEY-----') + 100;
  const withWrongFigure = `${whole.slice(0, place)}${whole[place] === 'A' ? 'B' : 'A'}${whole.slice(place + 1)}`;
  for (const damaged of ['{"private_key": "----', withWrongFigure]) {
    await backend.end('SIGTERM');
    writeFileSync(file, damaged);
    await backend.start();
    const made = readFileSync(file, 'utf8');
    expect(made).not.toBe(damaged);
    expect(JSON.parse(made).private_key).toContain('PRIVATE KEY');
  }
  await backend.stop();
});

it('keeps its data from other users of the machine', async () => {
  const folder = join(emptyFolder(), 'new');
  const backend = await RunningBackend.start('--data', folder);
  expect(statSync(folder).mode & 0o077).toBe(0);
  await backend.stop();
});

it.each([
  ['by itself', 'backend.stop', 1],
  ['by its user', "() => process.kill(process.pid, 'SIGTERM')", 0],
])('lets the command around it tell an end %s', async (_, end, status) => {
  const program = `import { runUntilStopped, startBackend } from './commands/localBackend.mjs';
    const backend = await startBackend();
    setTimeout(${end});
    await runUntilStopped(backend);`;
  const child = spawn(process.execPath, ['--input-type=module', '--eval', program], {
    stdio: ['ignore', 'ignore', 'pipe'],
    env: { ...process.env, KELDO_BACKEND_PORT: String(restartablePort()), KELDO_DATA: emptyFolder() },
  });
  let said = '';
  child.stderr.on('data', (text) => (said += text));
  expect(await once(child, 'close')).toEqual([status, null]);
  expect(said.includes('The local backend ended unexpectedly')).toBe(status === 1);
});

it('ends when nobody is left to read what it says', async () => {
  const chatter = 'data:text/javascript,setInterval(() => console.error("."), 50)';
  const place = rulesAnd('--port', '0', '--data', emptyFolder());
  const child = spawn(process.execPath, ['--import', 'tsx', '--import', chatter, MAIN, ...place], {
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  await once(child.stdout, 'data');
  child.stderr.destroy();
  expect(await once(child, 'exit')).toEqual([0, null]);
});
