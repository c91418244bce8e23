import { measureBackend } from './backend';
import { measureInterface } from './interface';

await measureInterface();
await measureBackend();
process.exit(0);
