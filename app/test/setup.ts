import { copyFile, mkdir, mkdtemp, rm } from 'node:fs/promises';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { TestProject } from 'vitest/node';
import { LOCAL_PORT } from '../src/addresses';
import { APP, buildProgram, buildStandin } from '../tools/build.mjs';

declare module 'vitest' {
  interface ProvidedContext {
    /** The folder with the built program and stand-in. */
    built: string;
  }
}

const isFree = (port: number) =>
  new Promise<boolean>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)));
  });

/** Builds the program with a small interface; the fixed port may still belong to a program that is in use. */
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
  for (let tries = 0; !(await isFree(LOCAL_PORT)); tries++) {
    if (tries === 60) throw new Error(`Port ${LOCAL_PORT} is in use: end the program that holds it`);
    await wait(500);
  }
  return () => rm(folder, { recursive: true, force: true, maxRetries: 5 });
}
