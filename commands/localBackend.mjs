import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createInterface } from 'node:readline';

/** The desktop program joins a backend that already runs. */
const DESKTOP = 'http://localhost:47832';

const node = (...args) => ['--import', 'tsx', ...args];

/** Starts the local backend as a process of its own and waits until it answers. */
export async function startBackend({ port, data, origins = [], seed = true, env = {} }) {
  const args = node(
    'backend/main.ts',
    '--port',
    String(port),
    '--data',
    data,
    ...[...origins, DESKTOP].flatMap((o) => ['--origin', o]),
  );
  const process_ = spawn(process.execPath, args, {
    stdio: ['ignore', 'pipe', 'inherit'],
    env: { ...process.env, ...env },
  });
  const ended = once(process_, 'exit');
  const address = await new Promise((resolve) => {
    createInterface(process_.stdout).on('line', (line) => {
      const ready = /^ready\s+(?:http:\/\/)?(\S+)/.exec(line);
      if (ready) resolve(ready[1]);
      else console.log(line);
    });
    ended.then(() => resolve(null));
  });
  if (!address) process.exit(1); // it has said why
  if (seed) await runSeed(address, data);
  return { address, ended, stop: () => process_.kill('SIGTERM') };
}

async function runSeed(address, data) {
  const seeding = spawn(process.execPath, node('seed/main.ts'), {
    stdio: 'inherit',
    env: { ...process.env, KELDO_BACKEND_PORT: address.split(':').at(-1), KELDO_DATA: data },
  });
  const [status] = await once(seeding, 'exit');
  if (status !== 0) console.error('The demo data could not be written; Keldo starts without it.');
}
