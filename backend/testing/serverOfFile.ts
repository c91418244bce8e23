import { afterAll } from 'vitest';
import type { Indexes } from '../firestore/indexes.js';
import { temporaryFolder } from './clients.js';
import { startDocumentServer } from './documentServer.js';

/** A document database for all tests of a file; after the last one it is gone. */
export async function serverOfFile(rules?: string, indexes?: Indexes) {
  const folder = temporaryFolder();
  const server = await startDocumentServer(folder.path, 0, rules, indexes);
  afterAll(() => {
    server.stop();
    folder.remove();
  });
  return server;
}
