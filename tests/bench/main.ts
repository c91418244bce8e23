import { measureInterface } from './interface';

await measureInterface();
process.exit(0);
