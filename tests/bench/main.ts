import { measureBackend } from './backend';
import { measureInterface } from './interface';
import { measureJobs } from './jobs';

await measureInterface();
await measureJobs();
await measureBackend();
process.exit(0);
