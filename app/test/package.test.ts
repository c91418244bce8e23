/*
 * Checks the packaged form of the program, not just its build folder. It has electron-builder make
 * an unpacked Linux folder in a temporary place, then starts the executable from there and asks
 * its page for the version.
 */
import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { expect, inject, test } from 'vitest';
import { version } from '../package.json';
import { APP } from '../tools/build.mjs';
import { Program, temporaryFolder } from './program';

const builder = join(
  dirname(createRequire(import.meta.url).resolve('electron-builder/package.json')),
  'cli.js',
);

/** Packages the built program as a folder, around the stand-in instead of the runtime. */
function packageProgram(...settings: string[]) {
  // Extra settings come last on the command line. A failing builder makes execFileSync throw,
  // which fails the test with it.
  const out = temporaryFolder();
  const args = ['--projectDir', inject('built'), '--config', join(APP, 'electron-builder.cjs')];
  const target = ['--linux', 'dir', '--publish', 'never', `-c.directories.output=${out}`, ...settings];
  execFileSync(process.execPath, [builder, ...args, ...target], {
    env: {
      ...process.env,
      ELECTRON_DIST: join(APP, 'standin/dist'),
      KELDO_RELEASE_FEED: 'https://feed.example/',
    },
    encoding: 'utf8',
  });
  return join(out, 'linux-unpacked');
}

test('the package holds everything that the program needs', async () => {
  const folder = packageProgram('-c.asar=false'); // only the real runtime reads archives
  expect(readFileSync(join(folder, 'resources/app-update.yml'), 'utf8')).toContain(
    'url: https://feed.example/',
  );
  const program = new Program({
    packaged: join(folder, 'keldo'),
    env: { STANDIN_BUILD: join(inject('built'), 'build-standin') },
  });
  await program.ready();
  expect(await program.page('keldoDesktop.getAppVersion()')).toBe(version);
  expect(await program.quit()).toBe(0);
});
