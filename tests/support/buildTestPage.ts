import { resolve } from 'node:path';
import { build } from 'vite';

/** Builds a page of `tests/support`, which holds one piece of the interface; gives the folder to serve. */
export async function buildTestPage(name: string): Promise<string> {
  const folder = resolve('node_modules/.cache', name);
  await build({
    root: `tests/support/${name}`,
    configFile: resolve('vite.config.ts'),
    logLevel: 'warn',
    build: { outDir: folder },
  });
  return folder;
}
