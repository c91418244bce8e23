import { copyFile, mkdir, mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestProject } from 'vitest/node';
import { APP, buildProgram, buildStandin } from '../tools/build.mjs';

declare module 'vitest' {
  interface ProvidedContext {
    /** The folder with the built program and stand-in. */
    built: string;
  }
}

/** Builds the program with a small interface. */
export default async function setup(project: TestProject) {
  const folder = await mkdtemp(join(tmpdir(), 'keldo-desktop-'));
  const built = join(folder, 'program');
  await mkdir(built);
  await Promise.all([
    buildProgram({ out: built, web: join(APP, 'test/site') }),
    buildStandin({ out: built }),
    copyFile(join(APP, 'package.json'), join(built, 'package.json')),
  ]);
  project.provide('built', built);
  return () => rm(folder, { recursive: true, force: true, maxRetries: 5 });
}
