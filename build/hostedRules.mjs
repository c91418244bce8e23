// Writes access rules and indexes as the hosted project needs them, at each deployment: the rules with the address of its
// own files, the indexes with the document's id, by which clients sort what else is equal.
import { readFile, writeFile } from 'node:fs/promises';
import { loadEnv } from 'vite';

const { VITE_KELDO_STORAGE_BUCKET: bucket } = loadEnv('production', '.', 'VITE_KELDO_');

const FILE_SERVER = /(function fileServer\(\) \{\s+return ')[^']+/;
const rules = await readFile('firestore.rules', 'utf8');
if (!FILE_SERVER.test(rules)) throw new Error('firestore.rules has no function fileServer().');
const address = `https://firebasestorage.googleapis.com/v0/b/${bucket}`.replaceAll('.', '[.]');
await writeFile('build/firestore.rules', rules.replace(FILE_SERVER, `$1${address}`));

const { indexes, ...others } = JSON.parse(await readFile('firestore.indexes.json', 'utf8'));
const withId = ({ fields, ...index }) => {
  const { searchConfig, order = 'ASCENDING' } = fields.at(-1);
  return { ...index, fields: searchConfig ? fields : [...fields, { fieldPath: '__name__', order }] };
};
await writeFile('build/firestore.indexes.json', JSON.stringify({ indexes: indexes.map(withId), ...others }));
