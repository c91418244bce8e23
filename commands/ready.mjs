// What every command needs before the first package can be loaded: only Node itself may be used here.
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

const OLDEST_NODE = [20, 19];
const LOCK = 'package-lock.json';
const INSTALLED = 'node_modules/.package-lock.json'; // npm writes it at the end of an installation

/** Ends the command with one sentence that says what to do. */
export function giveUp(sentence) {
  console.error(sentence);
  process.exit(1);
}

export function run(command, args, options = {}) {
  const { status } = spawnSync(command, args, {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    ...options,
  });
  return status === 0;
}

const timeOf = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0);

export function ensureInstalled() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  const [oldestMajor, oldestMinor] = OLDEST_NODE;
  if (major < oldestMajor || (major === oldestMajor && minor < oldestMinor)) {
    giveUp(
      `Keldo needs Node.js ${OLDEST_NODE.join('.')} or newer; this is ${process.versions.node}. Install it from nodejs.org.`,
    );
  }
  if (timeOf(INSTALLED) >= timeOf(LOCK)) return;
  console.log('Installing packages …');
  if (!run('npm', ['ci', '--no-fund', '--no-audit', '--loglevel=error'])) {
    giveUp('The packages could not be installed: check the connection to the npm registry and try again.');
  }
}

const GENERATED = new Set(['node_modules', 'web-build', 'build-standin', 'lib', 'dist', '.git', '.keldo']);

function newest(path) {
  if (!existsSync(path)) return 0;
  const info = statSync(path);
  if (!info.isDirectory()) return info.mtimeMs;
  const inside = readdirSync(path).filter((name) => !GENERATED.has(name));
  return Math.max(info.mtimeMs, ...inside.map((name) => newest(join(path, name))));
}

/** Runs a build only when one of its sources is newer than what it last made. */
export function buildIfStale({ name, result, sources, script }) {
  if (timeOf(result) > Math.max(...sources.map(newest))) return;
  console.log(`Building ${name} …`);
  if (!run('npm', ['run', '--silent', script]))
    giveUp(`Building ${name} failed; the message above says why.`);
}

export const INTERFACE = {
  name: 'the interface',
  script: 'build',
  result: 'app/web-build/404.html', // one of the last step's: a build that has failed before lacks it
  sources: [
    ...['routes', 'components', 'services', 'utils', 'i18n', 'router', 'public', 'build'],
    ...['index.html', 'main.tsx', 'App.tsx', 'earlyInput.ts', 'prerender-entry.tsx', 'service-worker.ts'],
    ...['routeTable.ts', 'firebaseConfig.ts', 'styles.css', 'palette.css', 'vite.config.ts', LOCK],
  ],
};
export const FUNCTIONS = {
  name: 'the server functions',
  script: 'build:functions',
  result: 'functions/lib/index.js',
  sources: ['functions', 'services', 'utils', LOCK],
};
