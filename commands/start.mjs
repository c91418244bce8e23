// npm start: everything that a fresh clone needs, then Keldo at its address.
import { buildIfStale, ensureInstalled, FUNCTIONS, giveUp, INTERFACE } from './ready.mjs';

ensureInstalled();
buildIfStale(FUNCTIONS);
buildIfStale(INTERFACE);

const { serve } = await import('../build/serve.mjs');
const { backendAddress, runUntilStopped, startBackend } = await import('./localBackend.mjs');

const port = Number(process.env.KELDO_PORT ?? 5173);
const origins = [`http://localhost:${port}`, `http://127.0.0.1:${port}`];

const site = await serve('app/web-build', { port, backend: backendAddress }).catch((error) => {
  if (error.code !== 'EADDRINUSE') throw error;
  giveUp(
    `Port ${port} is in use: end the program that holds it, or choose another with KELDO_PORT=5174 npm start.`,
  );
});
const backend = await startBackend(origins);
console.log(`\nKeldo runs at http://localhost:${site.port}  (end it with Ctrl+C)`);
await runUntilStopped(backend);
