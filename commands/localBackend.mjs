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

function spawnBackend(origins) {
  const args = node(
    'backend/main.ts',
    '--port',
    port,
    '--data',
    data,
    ...[...origins, DESKTOP].flatMap((o) => ['--origin', o]),
    ...(process.env.KELDO_TEST_GOOGLE === '1' ? ['--google-test-sign-in'] : []),
  );
  return spawn(process.execPath, args, {
    stdio: ['ignore', 'pipe', 'inherit'],
    env: { ...process.env, KELDO_TEST_REGISTRY: '1' }, // invented persons play the seafarer registry
  });
}

/** False when it ended before; it has said why. */
const becomesReady = (backend) =>
  new Promise((resolve) => {
    createInterface(backend.stdout).on('line', (line) => {
      if (line.startsWith('ready ')) resolve(true);
      else console.log(line);
    });
    backend.once('exit', () => resolve(false));
  });

/** Starts the local backend, with demo data, as a process of its own; pages of these origins may use it. */
export async function startBackend(origins = []) {
  let backend = spawnBackend(origins);
  // These are the usual reasons.
  if (!(await becomesReady(backend)))
    giveUp('KELDO_BACKEND_PORT chooses another port for it, KELDO_DATA another data folder.');

  let isRestarting = false;
  let end;
  const ended = new Promise((resolve) => {
    end = resolve;
  });
  const followToItsEnd = () => backend.once('exit', (...how) => isRestarting || end(how));
  followToItsEnd();
  await runSeed();
  return {
    /** Exit code and signal, once it has ended for good. */
    ended,
    stop() {
      backend.kill('SIGTERM');
      if (isRestarting) end([0, null]);
    },
    /** False when it did not come back, for instance because of a fault in the access rules: then try again later. */
    async restart() {
      isRestarting = true;
      if (backend.kill('SIGTERM')) await once(backend, 'exit');
      backend = spawnBackend(origins);
      if (!(await becomesReady(backend))) return false;
      isRestarting = false;
      followToItsEnd();
      return true;
    },
  };
}

/** The last step of a command: it goes on until the user ends it, and fails when the backend ends by itself. */
export async function runUntilStopped({ ended, stop }) {
  let stopping = false;
  for (const signal of ['SIGINT', 'SIGTERM']) {
    process.on(signal, () => {
      stopping = true;
      stop();
    });
  }
  const [status, signal] = await ended;
  if (!stopping) {
    giveUp(
      `The local backend ended unexpectedly (${signal ?? `status ${status}`}). Its data is kept: start Keldo again.`,
    );
  }
  process.exit(0);
}

async function runSeed() {
  const seeding = spawn(process.execPath, node('seed/main.ts'), {
    stdio: 'inherit',
    env: { ...process.env, KELDO_BACKEND_PORT: port, KELDO_DATA: data },
  });
  const [status] = await once(seeding, 'exit');
  if (status !== 0) console.error('The demo data could not be written; Keldo starts without it.');
}
