// npm run dev: as npm start, with live reload.
import { relative, resolve } from 'node:path';
import { ensureInstalled, giveUp } from './ready.mjs';

/** The backend reads these at its start, so a change needs another start. */
const READ_AT_START = [
  'functions/lib/index.js',
  'firestore.rules',
  'storage.rules',
  'database.rules.json',
  'firestore.indexes.json',
].map((file) => resolve(file));

ensureInstalled();

const { createServer } = await import('vite');
const { context } = await import('esbuild');
const { BUNDLE } = await import('../functions/bundle.mjs');
const { backendAddress, runUntilStopped, startBackend } = await import('./localBackend.mjs');

const functions = await context(BUNDLE);
await functions
  .rebuild()
  .catch(() => giveUp('Building the server functions failed; the message above says why.'));

const port = Number(process.env.KELDO_PORT ?? 5173);
const origins = [`http://localhost:${port}`, `http://127.0.0.1:${port}`];

process.env.KELDO_BACKEND = backendAddress; // the build configuration writes it into the page
const site = await createServer({
  // npm run desktop writes pages there.
  server: { port, strictPort: true, watch: { ignored: (file) => !relative('app', file).startsWith('..') } },
});
await site.listen().catch(() => {
  giveUp(
    `Port ${port} is in use: end the program that holds it, or choose another with KELDO_PORT=5174 npm run dev.`,
  );
});
const backend = await startBackend(origins);
console.log(`\nKeldo runs at http://localhost:${port}  (end it with Ctrl+C)`);

let restarts = Promise.resolve();
let pause;
async function restart() {
  const isBack = await backend.restart();
  console.log(
    isBack
      ? 'The backend runs with your changes.'
      : 'The backend waits for the mended file; the lines above say what is wrong.',
  );
}
site.watcher.on('change', (file) => {
  if (!READ_AT_START.includes(file)) return;
  clearTimeout(pause); // several files are often saved at once
  pause = setTimeout(() => {
    restarts = restarts.then(restart);
  }, 200);
});
await functions.watch();
await runUntilStopped(backend);
