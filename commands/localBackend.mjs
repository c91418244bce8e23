import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createInterface } from 'node:readline';
import { giveUp } from './ready.mjs';

/** The desktop program joins a backend that already runs. */
const DESKTOP = 'http://localhost:47832';

const node = (...args) => ['--import', 'tsx', ...args];

const port = process.env.KELDO_BACKEND_PORT ?? '9199';
const data = process.env.KELDO_DATA ?? '.keldo';
export const backendAddress = `127.0.0.1:${port}`;

/** Starts the local backend, with demo data, as a process of its own; pages of these origins may use it. */
export async function startBackend(origins = []) {
  const args = node(
    'backend/main.ts',
    '--port',
    port,
    '--data',
    data,
    ...[...origins, DESKTOP].flatMap((o) => ['--origin', o]),
    ...(process.env.KELDO_TEST_GOOGLE === '1' ? ['--google-test-sign-in'] : []),
  );
  const process_ = spawn(process.execPath, args, {
    stdio: ['ignore', 'pipe', 'inherit'],
    env: { ...process.env, KELDO_TEST_REGISTRY: '1' }, // invented persons play the seafarer registry
  });
  const ended = once(process_, 'exit');
  const isReady = await new Promise((resolve) => {
    createInterface(process_.stdout).on('line', (line) => {
      if (line.startsWith('ready ')) resolve(true);
      else console.log(line);
    });
    ended.then(() => resolve(false));
  });
  // It has said why; these are the usual reasons.
  if (!isReady) giveUp('KELDO_BACKEND_PORT chooses another port for it, KELDO_DATA another data folder.');
  await runSeed();
  return { ended, stop: () => process_.kill('SIGTERM') };
}

async function runSeed() {
  const seeding = spawn(process.execPath, node('seed/main.ts'), {
    stdio: 'inherit',
    env: { ...process.env, KELDO_BACKEND_PORT: port, KELDO_DATA: data },
  });
  const [status] = await once(seeding, 'exit');
  if (status !== 0) console.error('The demo data could not be written; Keldo starts without it.');
}
