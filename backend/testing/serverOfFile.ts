import { afterAll } from 'vitest';
import type { SearchFields } from '../firestore/textSearch.js';
import { temporaryFolder } from './clients.js';
import { startDocumentServer } from './documentServer.js';

/** A document database for all tests of a file; after the last one it is gone. */
export async function serverOfFile(rules?: string, searchFields?: SearchFields) {
  const folder = temporaryFolder();
  const server = await startDocumentServer(folder.path, 0, rules, searchFields);
  afterAll(() => {
    server.stop();
    folder.remove();
  });
  return server;
}
