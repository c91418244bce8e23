// npm run desktop: the desktop program from its sources, on the local backend unless hosted settings are there.
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { findChromium } from '../../build/chromium.mjs';
import { buildIfStale, ensureInstalled, FUNCTIONS, giveUp, INTERFACE } from '../../commands/ready.mjs';

const APP = dirname(import.meta.dirname);
const ORIGIN = 'http://localhost:47832';
process.chdir(dirname(APP));

ensureInstalled();
buildIfStale(INTERFACE);
const { buildProgram, buildStandin } = await import('./build.mjs');
const { backendAddress, startBackend } = await import('../../commands/localBackend.mjs');
await buildProgram();

/** The runtime's own program, where it has been installed. */
function findRuntime() {
  const folder = dirname(createRequire(import.meta.url).resolve('electron/package.json'));
  const note = join(folder, 'path.txt');
  const program = existsSync(note) && join(folder, 'dist', readFileSync(note, 'utf8'));
  return program && existsSync(program) ? program : null;
}

async function commandLine() {
  const runtime = findRuntime();
  if (runtime) return [runtime, APP];
  if (!findChromium() || spawnSync(findChromium(), ['--version']).error) {
    giveUp('The desktop runtime is missing: fetch it with "npx install-electron", or install Chromium.');
  }
  console.log(
    'The desktop runtime is not installed ("npx install-electron"): a stand-in shows the page in Chromium.',
  );
  await buildStandin();
  return [process.execPath, '--require', join(APP, 'build-standin/register.js'), join(APP, 'build/main.js')];
}

async function isHosted() {
  const { loadEnv } = await import('vite');
  const settings = loadEnv('production', '.', 'VITE_KELDO_');
  return Boolean(settings.VITE_KELDO_API_KEY && settings.VITE_KELDO_PROJECT_ID);
}

/** Whether a local backend that lets this program in, such as that of "npm start", already runs there. */
const isRunning = (address) =>
  fetch(`http://${address}/`, { headers: { origin: ORIGIN } }).then(
    ({ headers }) => headers.get('access-control-allow-origin') === ORIGIN,
    () => false,
  );

/** Null when nothing had to be started. */
async function startOwnBackend() {
  if (await isRunning(backendAddress)) return null;
  buildIfStale(FUNCTIONS);
  return startBackend();
}

const [command, ...args] = await commandLine();
const hosted = await isHosted();
const backend = hosted ? null : await startOwnBackend();
const program = spawn(command, [...args, ...process.argv.slice(2)], {
  stdio: 'inherit',
  env: {
    ...process.env,
    STANDIN_APP: APP,
    CHROMIUM: findChromium(),
    KELDO_BACKEND: hosted ? '' : backendAddress,
  },
});
// Asked politely, the program only hides its window.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => program.kill('SIGKILL'));
program.on('exit', (status) => {
  backend?.stop();
  process.exitCode = status ?? 0;
});
