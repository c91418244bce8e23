// npm test: everything that a fresh clone needs, then all checks. The last line counts passed and failed.
// npm test -- jobs: only the tests with "jobs" in their path; also takes the test runner's own options.
import { spawn, spawnSync } from 'node:child_process';
import { readFile, rm } from 'node:fs/promises';
import { relative } from 'node:path';
import { findChromium } from '../build/chromium.mjs';
import { buildIfStale, ensureInstalled, FUNCTIONS, giveUp, INTERFACE, run } from './ready.mjs';

function ensureChromium() {
  if (findChromium()) return;
  const mayInstall = process.getuid?.() === 0 && run('apt-get', ['--version'], { stdio: 'ignore' });
  if (mayInstall) {
    console.log('Installing Chromium …');
    run('apt-get', ['update', '-qq']);
    run('apt-get', ['install', '-qq', '-y', '--no-install-recommends', 'chromium'], { stdio: 'ignore' });
  }
  if (!findChromium()) {
    giveUp('The browser tests need Chromium: install it, or name its program in the setting CHROMIUM.');
  }
}

/** A check that runs beside others: what it prints is shown only when it fails. */
function check(name, script) {
  return new Promise((resolve) => {
    const child = spawn('npm', ['run', '--silent', script], { shell: process.platform === 'win32' });
    const output = [];
    child.stdout.on('data', (chunk) => output.push(chunk));
    child.stderr.on('data', (chunk) => output.push(chunk));
    child.on('exit', (status) => {
      console.log(`${status === 0 ? '✓' : '✗'} ${name}`);
      if (status !== 0) process.stdout.write(Buffer.concat(output));
      resolve(status === 0);
    });
  });
}

/** Only browser tests need the interface built. The test runner tells whether there are any of these names. */
function opensBrowser(named) {
  const { status, stdout } = spawnSync('npx', ['vitest', 'list', '--json', '--filesOnly', ...named], {
    encoding: 'utf8',
    shell: process.platform === 'win32',
  });
  return status !== 0 || JSON.parse(stdout).some(({ projectName }) => projectName === 'browser');
}

const REPORT = 'node_modules/.cache/tests.json';

/** A test that passes at its second try hides something: in the test, or in the product. */
function tellOfSecondTries({ testResults = [] }) {
  for (const { name, assertionResults } of testResults)
    for (const { status, title, failureMessages } of assertionResults)
      if (status === 'passed' && failureMessages.length > 0)
        console.log(
          `\nPassed at the second try only: ${title}\n  ${relative('', name)}\n${failureMessages[0]}`,
        );
}

async function runTests(named) {
  await rm(REPORT, { force: true });
  const ended = run('npx', [
    'vitest',
    'run',
    '--reporter=default',
    '--reporter=json',
    `--outputFile=${REPORT}`,
    ...named,
  ]);
  const report = await readFile(REPORT, 'utf8').then(JSON.parse, () => null);
  tellOfSecondTries(report ?? {});
  const { numPassedTests: passed = 0, numFailedTests = 0 } = report ?? {};
  // A file that does not even load holds no failed test, and yet the run has failed.
  return { passed, failed: ended ? 0 : Math.max(1, numFailedTests) };
}

const named = process.argv.slice(2);
ensureInstalled();
buildIfStale(FUNCTIONS);
if (named.length === 0 || opensBrowser(named)) {
  ensureChromium();
  buildIfStale(INTERFACE);
}
const checks = named.length ? [] : await Promise.all([check('types', 'typecheck'), check('lint', 'lint')]);
const tests = await runTests(named);

const passed = tests.passed + checks.filter(Boolean).length;
const failed = tests.failed + checks.filter((ok) => !ok).length;
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
