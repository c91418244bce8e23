// Writes the access rules as the hosted project needs them: with the address of its own files. Runs at each deployment.
import { readFile, writeFile } from 'node:fs/promises';
import { loadEnv } from 'vite';

const { VITE_KELDO_STORAGE_BUCKET: bucket } = loadEnv('production', '.', 'VITE_KELDO_');
if (!bucket) {
  console.error('The access rules need VITE_KELDO_STORAGE_BUCKET in .env.production.');
  process.exit(1);
}

const FILE_SERVER = /(function fileServer\(\) \{\s+return ')[^']+/;
const rules = await readFile('firestore.rules', 'utf8');
if (!FILE_SERVER.test(rules)) throw new Error('firestore.rules has no function fileServer().');
const address = `https://firebasestorage.googleapis.com/v0/b/${bucket}`.replaceAll('.', '[.]');
await writeFile('build/firestore.rules', rules.replace(FILE_SERVER, `$1${address}`));
