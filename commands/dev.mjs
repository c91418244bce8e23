// npm run dev: as npm start, with live reload.
import { buildIfStale, ensureInstalled, FUNCTIONS, giveUp } from './ready.mjs';

ensureInstalled();
buildIfStale(FUNCTIONS);

const { createServer } = await import('vite');
const { backendAddress, startBackend } = await import('./localBackend.mjs');

const port = Number(process.env.KELDO_PORT ?? 5173);
const origins = [`http://localhost:${port}`, `http://127.0.0.1:${port}`];

process.env.KELDO_BACKEND = backendAddress; // the build configuration writes it into the page
const site = await createServer({ server: { port, strictPort: true } });
await site.listen().catch(() => {
  giveUp(
    `Port ${port} is in use: end the program that holds it, or choose another with KELDO_PORT=5174 npm run dev.`,
  );
});
const backend = await startBackend(origins);
console.log(`\nKeldo runs at http://localhost:${port}  (end it with Ctrl+C)`);

for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, backend.stop);
await backend.ended;
process.exit(0);
