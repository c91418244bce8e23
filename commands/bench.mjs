// npm run bench: what a visitor waits for, measured on this machine, one figure a line.
import { buildIfStale, ensureInstalled, FUNCTIONS, INTERFACE, run } from './ready.mjs';

ensureInstalled();
buildIfStale(FUNCTIONS);
buildIfStale(INTERFACE);
process.exit(
  run(process.execPath, ['--import', 'tsx', 'tests/bench/main.ts', ...process.argv.slice(2)]) ? 0 : 1,
);
