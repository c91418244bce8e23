import { parseOptions, USAGE } from './options.js';
import { startBackend } from './server.js';
import { StartupError } from './startupError.js';

try {
  const options = parseOptions(process.argv.slice(2));
  if (!options) {
    console.log(USAGE);
    process.exit(0);
  }
  const backend = await startBackend(options);
  for (const signal of ['SIGINT', 'SIGTERM'] as const)
    process.on(signal, () => void backend.stop().then(() => process.exit(0)));
  console.log(`ready ${backend.url}`);
} catch (error) {
  console.error(error instanceof StartupError ? error.message : error);
  process.exit(1);
}
