// npm run dev: as npm start, with live reload.
import { buildIfStale, ensureInstalled, FUNCTIONS, giveUp } from './ready.mjs';

ensureInstalled();
buildIfStale(FUNCTIONS);

const { createServer } = await import('vite');
const { startBackend } = await import('./localBackend.mjs');

const port = Number(process.env.KELDO_PORT ?? 5173);
const backendPort = Number(process.env.KELDO_BACKEND_PORT ?? 9199);
const origins = [`http://localhost:${port}`, `http://127.0.0.1:${port}`];

process.env.KELDO_BACKEND = `127.0.0.1:${backendPort}`; // the build configuration writes it into the page
const site = await createServer({ server: { port, strictPort: true } });
await site.listen().catch(() => {
  giveUp(
    `Port ${port} is in use: end the program that holds it, or choose another with KELDO_PORT=5174 npm run dev.`,
  );
});
const backend = await startBackend({
  port: backendPort,
  data: process.env.KELDO_DATA ?? '.keldo',
  origins,
  env: { KELDO_TEST_REGISTRY: '1' }, // invented persons play the seafarer registry
});
console.log(`\nKeldo runs at http://localhost:${port}  (end it with Ctrl+C)`);

for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, backend.stop);
await backend.ended;
process.exit(0);
