// npm test: everything that a fresh clone needs, then all checks. The last line counts passed and failed.
// npm test -- jobs: only the tests with "jobs" in their path; also takes the test runner's own options.
import { spawn, spawnSync } from 'node:child_process';
import { readFile, rm } from 'node:fs/promises';
import { relative } from 'node:path';
import { findChromium } from '../build/chromium.mjs';
import { OUTSIDE_REPORT } from './errorsOutsideTests.mjs';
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
const SECOND_REPORT = 'node_modules/.cache/second-tries.json';
/** More failures than that are no chance. */
const MOST_CHANCES = 8;

const readJson = (file) => readFile(file, 'utf8').then(JSON.parse, () => null);

async function runFiles(named, reportFile) {
  await Promise.all([reportFile, OUTSIDE_REPORT].map((file) => rm(file, { force: true })));
  const hasPassed = run('npx', [
    'vitest',
    'run',
    '--reporter=default',
    '--reporter=json',
    '--reporter=./commands/errorsOutsideTests.mjs',
    `--outputFile=${reportFile}`,
    ...named,
  ]);
  const [report, outside] = await Promise.all([reportFile, OUTSIDE_REPORT].map(readJson));
  const files = (report?.testResults ?? []).map((file) => {
    const fault = outside?.find((error) => error.file === file.name);
    return fault ? { ...file, status: 'failed', message: fault.message } : file;
  });
  return { hasPassed, files, isWhole: !outside?.some(({ file }) => !file) };
}

const isFailed = ({ status }) => status === 'failed';

/** A test that passes at its second try hides something: in the test, or in the product. */
function tellOfSecondTries(files) {
  for (const { name, message, assertionResults } of files) {
    const tests = assertionResults.filter(isFailed);
    const faults = tests.length > 0 ? tests : [{ title: 'the whole file', failureMessages: [message] }];
    for (const { title, failureMessages } of faults)
      console.log(
        `\nPassed at the second try only: ${title}\n  ${relative('', name)}\n${failureMessages[0]}`,
      );
  }
}

/**
 * A browser or backend may have answered too late while everything ran at once: a file that failed runs once more among
 * few others, from its start, so that nothing of the first try is in its way.
 */
async function runTests(named) {
  let { hasPassed, files, isWhole } = await runFiles(named, REPORT);
  const failed = files.filter(isFailed);
  const hasOptions = named.some((one) => one.startsWith('-'));
  // A process that has died names no file, and leaves its tests out of the report.
  if (isWhole && failed.length > 0 && failed.length <= MOST_CHANCES && !hasOptions) {
    console.log('\nOnce more, what has failed:');
    const names = failed.map(({ name }) => name);
    const second = await runFiles(names, SECOND_REPORT);
    const mended = second.files.filter((file) => !isFailed(file)).map(({ name }) => name);
    tellOfSecondTries(failed.filter(({ name }) => mended.includes(name)));
    hasPassed = second.hasPassed;
    files = [...files.filter(({ name }) => !names.includes(name)), ...second.files];
  }
  const tests = files.flatMap(({ assertionResults }) => assertionResults);
  // A file that does not even load holds no failed test, and yet the run has failed.
  return {
    passed: tests.filter(({ status }) => status === 'passed').length,
    failed: hasPassed ? 0 : Math.max(1, tests.filter(isFailed).length),
  };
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
