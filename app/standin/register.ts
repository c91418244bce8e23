// Loaded before the program (node --require): `require('electron')` then finds the stand-in.
import Module from 'node:module';
import { join } from 'node:path';

type Resolve = (request: string, ...rest: unknown[]) => string;
const loader = Module as unknown as { _resolveFilename: Resolve };
const resolve = loader._resolveFilename;
loader._resolveFilename = (request, ...rest) =>
  request === 'electron' ? join(__dirname, 'standin.js') : resolve.call(Module, request, ...rest);

// A test need not sit out the program's long waits.
const longWait = Number(process.env.STANDIN_LONG_WAIT ?? 0);
if (longWait) {
  const realSetTimeout = globalThis.setTimeout;
  const shortened = (act: () => void, delay = 0) => realSetTimeout(act, delay >= 10_000 ? longWait : delay);
  globalThis.setTimeout = Object.assign(shortened, realSetTimeout) as typeof setTimeout;
}
