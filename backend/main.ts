import { parseOptions, USAGE } from './options.js';
import { report } from './report.js';
import { type Backend, startBackend } from './server.js';
import { StartupError } from './startupError.js';

const options = await orExplain(() => parseOptions(process.argv.slice(2)));
if (options) {
  const backend = await orExplain(() => startBackend(options));
  stopOnSignal(backend);
  console.log(`ready ${backend.address}`);
} else console.log(USAGE);

async function orExplain<T>(step: () => T | Promise<T>): Promise<T> {
  try {
    return await step();
  } catch (error) {
    console.error(error instanceof StartupError ? error.message : error);
    process.exit(1);
  }
}

function stopOnSignal(backend: Backend): void {
  let stopping = false;
  const stop = () => {
    if (stopping) return;
    stopping = true;
    backend.stop().then(
      () => process.exit(0),
      (error) => {
        console.error(error);
        process.exit(1);
      },
    );
  };
  process.on('SIGINT', stop);
  process.on('SIGTERM', stop);
  // Whoever started it is gone without a word: nobody reads what it says, and each try to say so would fail again.
  for (const output of [process.stdout, process.stderr]) output.on('error', stop);
  // One broken request must not take the others with it. Everything acknowledged is on disk by then.
  process.on('uncaughtException', report);
  process.on('unhandledRejection', report);
}
