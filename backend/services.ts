import { readFileSync } from 'node:fs';
import { openAuth } from './auth/context.js';
import { type Db, explained, openDb } from './db.js';
import type { Caller } from './firestore/access.js';
import { Indexes } from './firestore/indexes.js';
import { RpcError } from './firestore/rpcError.js';
import { Firestore } from './firestore/service.js';
import { functionsEnvironment } from './functions/environment.js';
import { FunctionsHost } from './functions/functionsHost.js';
import { placeChange } from './functions/placeEvent.js';
import { isServerLibrary } from './http/access.js';
import type { BackendOptions } from './options.js';
import { renewOwnAddresses } from './ownAddresses.js';
import { newPlaces } from './rtdb/newPlaces.js';
import { Realtime } from './rtdb/realtime.js';
import { RealtimeRules } from './rtdb/rules.js';
import { firestoreGuard } from './rules/firestoreGuard.js';
import { type Match, parseRules } from './rules/parse.js';
import { storageGuard } from './rules/storageGuard.js';
import { StartupError } from './startupError.js';
import { ObjectStore } from './storage/objectStore.js';
import { ServerStorageService } from './storage/serverService.js';
import { StorageService } from './storage/service.js';
import { SignedLinks } from './storage/signedLinks.js';
import { Uploads } from './storage/uploads.js';

export type Services = ReturnType<typeof openServices>;

/** Reads the settings of the project, then opens the data folder and everything that works on it. */
export function openServices(options: BackendOptions, address: string) {
  const rules = {
    firestore: readRules(options.firestoreRules, 'cloud.firestore'),
    storage: readRules(options.storageRules, 'firebase.storage'),
    database: new RealtimeRules(readProjectFile(options.databaseRules)),
  };
  const indexes = new Indexes(JSON.parse(readProjectFile(options.indexes)).indexes);
  const db = openDb(options.dataFolder);
  try {
    return connect(db, rules, indexes, options, address);
  } catch (error) {
    const reason = explained(db, error);
    db.close();
    throw reason;
  }
}

interface Rules {
  firestore: Match;
  storage: Match;
  database: RealtimeRules;
}

function connect(db: Db, rules: Rules, indexes: Indexes, options: BackendOptions, address: string) {
  const { projectId, origins, googleTestSignIn } = options;
  const auth = openAuth(db, { projectId, address, origins, googleTestSignIn });
  const caller = (authorization: string | undefined): Caller => {
    if (!authorization) return { admin: false, uid: null, token: {} };
    if (isServerLibrary(authorization)) return { admin: true, uid: null, token: {} };
    const claims = auth.tokens.verify(tokenOf(authorization));
    if (!claims) throw new RpcError('UNAUTHENTICATED', 'The token is invalid or has expired.');
    return { admin: false, uid: claims.user_id, token: claims };
  };
  const firestore: Firestore = new Firestore(
    db,
    firestoreGuard(rules.firestore, () => firestore.store),
    caller,
    projectId,
    indexes,
    (authorization = '', end) => auth.lines.hold(tokenOf(authorization), end),
  );
  renewOwnAddresses(db, firestore.store, address); // before functions could hear of it as a change
  const objects = new ObjectStore(db, options.dataFolder);
  const uploads = new Uploads(db, objects);
  const links = new SignedLinks(options.dataFolder, projectId);
  const mayStore = storageGuard(rules.storage, () => firestore.store, projectId);
  const functions = new FunctionsHost(db, {
    entry: options.functionsEntry,
    env: functionsEnvironment(projectId, address, links.keyFile),
    isValidToken: (token) => auth.tokens.verify(token) !== null,
  });
  const realtime = new Realtime(db, projectId, rules.database);
  realtime.tree.onSave = (before, after) =>
    functions.events.record([...newPlaces(before, after)].map(placeChange));
  realtime.tree.listen(() => functions.events.run());
  firestore.store.on('save', (changes) => functions.events.record(changes));
  firestore.store.on('commit', () => functions.events.run());
  return {
    db,
    auth,
    firestore,
    storage: new StorageService(objects, uploads, mayStore, caller),
    serverStorage: new ServerStorageService(objects, uploads, links),
    realtime,
    functions,
  };
}

const tokenOf = (authorization: string) => authorization.replace(/^(Bearer|Firebase) /, '');

function readRules(file: string, service: string): Match {
  const rules = parseRules(readProjectFile(file), file).get(service);
  if (!rules) throw new StartupError(`${file} holds no rules for ${service}.`);
  return rules;
}

function readProjectFile(file: string): string {
  try {
    return readFileSync(file, 'utf8');
  } catch (error) {
    throw new StartupError(`The file ${file} cannot be read: ${(error as Error).message}`);
  }
}
