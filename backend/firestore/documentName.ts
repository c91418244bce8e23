import { RpcError } from './rpcError.js';

const MAX_BYTES = 6144;
/** The database would cut a name at a zero and replace half a character: after a restart it would be another's. */
const UNSTORABLE = /[\0\p{Surrogate}]/u;

/** "projects/p/databases/d/documents/ships/s1" lies in ".../documents/ships" and has the id "s1". */
export const parentOf = (name: string) => name.slice(0, name.lastIndexOf('/'));
export const idOf = (name: string) => name.slice(name.lastIndexOf('/') + 1);

export const databaseOf = (name: string) => name.split('/', 4).join('/');

export function checkDocumentName(name: string, database: string): void {
  if (!isBelow(name, database) || idsBelowRoot(name).length % 2)
    throw new RpcError('INVALID_ARGUMENT', `"${name}" does not name a document of this database.`);
}

/** The place where a query starts: the root of the documents or a document. */
export function checkParent(name: string, database: string): void {
  if (name === `${database}/documents`) return;
  checkDocumentName(name, database);
}

/** The ids of collections and documents in turn. */
export const idsBelowRoot = (name: string) => name.split('/').slice(5);

function isBelow(name: string, database: string): boolean {
  return (
    name.startsWith(`${database}/documents/`) &&
    Buffer.byteLength(name) <= MAX_BYTES &&
    !UNSTORABLE.test(name) &&
    idsBelowRoot(name).every((id) => id !== '' && id !== '.' && id !== '..' && !/^__.*__$/s.test(id))
  );
}
