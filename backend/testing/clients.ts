import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { initializeApp } from 'firebase/app';
import {
  connectFirestoreEmulator,
  type Firestore,
  initializeFirestore,
  memoryEagerGarbageCollector,
  memoryLocalCache,
  memoryLruGarbageCollector,
  setLogLevel,
} from 'firebase/firestore';
import { PROJECT } from './project.js';

setLogLevel('silent'); // cut lines and refusals are what these tests are about

let apps = 0;

interface Traits {
  uid?: string;
  /** Keeps nothing that no listener needs. */
  forgetful?: boolean;
}

/** A client as the interface has it, but in Node and so over gRPC. */
export function connectClient(port: number, { uid, forgetful }: Traits = {}): Firestore {
  const app = initializeApp({ projectId: PROJECT, apiKey: 'local' }, `client-${apps++}`);
  const garbageCollector = forgetful ? memoryEagerGarbageCollector() : memoryLruGarbageCollector();
  const db = initializeFirestore(app, { localCache: memoryLocalCache({ garbageCollector }) }, 'default');
  connectFirestoreEmulator(db, '127.0.0.1', port, uid ? { mockUserToken: { sub: uid } } : {});
  return db;
}

export function temporaryFolder(): { path: string; remove(): void } {
  const path = mkdtempSync(join(tmpdir(), 'keldo-documents-'));
  return { path, remove: () => rmSync(path, { recursive: true, force: true }) };
}
