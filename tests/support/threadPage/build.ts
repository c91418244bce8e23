import { resolve } from 'node:path';
import { build } from 'vite';

/** A page that holds one conversation of thousands of messages, and nothing that needs a backend. */
export async function buildThreadPage() {
  const folder = resolve('node_modules/.cache/threadPage');
  await build({
    root: 'tests/support/threadPage',
    configFile: resolve('vite.config.ts'),
    logLevel: 'warn',
    build: { outDir: folder },
  });
  return folder;
}
