import { readFileSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { WebSocketServer } from 'ws';
import { Auth } from './auth/service.js';
import { openDb } from './db.js';
import { type Caller, Firestore } from './firestore/service.js';
import { RpcError } from './firestore/types.js';
import { FunctionHost } from './functions/host.js';
import { listenOnePort } from './http/onePort.js';
import { cors, json, preflight } from './http/respond.js';
import type { BackendOptions } from './options.js';
import { RtdbRules } from './rtdb/rules.js';
import { RtdbSession } from './rtdb/session.js';
import { Tree } from './rtdb/store.js';
import { firestoreGuard } from './rules/firestoreGuard.js';
import { type Match, parseRules } from './rules/parse.js';
import { storageGuard } from './rules/storageGuard.js';
import { StartupError } from './startupError.js';
import { StorageJson } from './storage/json.js';
import { Storage } from './storage/service.js';

/** Long enough for the clients to read that their streams ended. */
const GOODBYE_MS = 150;

export interface Backend {
  url: string;
  stop(): Promise<void>;
}

export async function startBackend(options: BackendOptions): Promise<Backend> {
  const { projectId, dataFolder } = options;
  const firestoreRules = readRules(options.firestoreRules, 'cloud.firestore');
  const storageRules = readRules(options.storageRules, 'firebase.storage');
  const databaseRules = new RtdbRules(JSON.parse(readRulesFile(options.databaseRules)));

  const door = await listenOnePort(options.port);
  const url = `http://127.0.0.1:${door.port}`;
  const db = openDb(dataFolder);
  const auth = new Auth(db, projectId);

  const caller = (authorization: string | undefined): Caller => {
    const token = authorization?.replace(/^(Bearer|Firebase) /, '');
    if (!token) return { admin: false, uid: null, token: {} };
    if (token === 'owner') return { admin: true, uid: null, token: {} };
    const claims = auth.tokens.verify(token);
    if (!claims) throw new RpcError('UNAUTHENTICATED', 'invalid or expired token');
    return { admin: false, uid: claims.user_id, token: claims };
  };
  const firestore: Firestore = new Firestore(
    db,
    firestoreGuard(firestoreRules, () => firestore.store),
    caller,
  );
  const storage = new Storage(
    db,
    dataFolder,
    storageGuard(storageRules, () => firestore.store, projectId),
    caller,
  );
  const storageJson = new StorageJson(storage);
  const functions = new FunctionHost();
  await functions.load(options.functionsEntry, projectId, url);
  firestore.store.on('commit', functions.triggers.onCommit);
  const trees = new Map<string, Tree>();
  const treeOf = (namespace: string) => {
    const tree = trees.get(namespace) ?? new Tree(db, namespace);
    trees.set(namespace, tree);
    return tree;
  };

  let stopping = false;

  async function answer(req: IncomingMessage, res: ServerResponse): Promise<void> {
    cors(req, res);
    if (stopping) {
      // "Unknown SID" ends a stream at once; any other answer would make the client pause for 5 to 15 s first
      res.setHeader('Connection', 'close');
      if (/[?&]SID=/.test(req.url!)) {
        res.writeHead(400).end('Error: Unknown SID');
        return;
      }
      return json(res, 503, { error: { code: 503, message: 'stopping', status: 'UNAVAILABLE' } });
    }
    if (req.method === 'OPTIONS') return preflight(req, res);
    const address = new URL(req.url!, 'http://local');
    const path = address.pathname;
    // `Bearer owner` and the addresses of the server library give full rights: never to a page, which always sends an origin.
    const asServer =
      req.headers.authorization === 'Bearer owner' ||
      /^\/(b|upload)\/|\/v1\/projects\/[^/]+\/accounts/.test(path);
    if (asServer && (req.headers.origin || req.headers['sec-fetch-site']))
      return json(res, 403, {
        error: { code: 403, message: 'not from a page', status: 'PERMISSION_DENIED' },
      });
    if (path.startsWith('/google.firestore.v1.Firestore/'))
      return firestore.channels.handle(req, res, address);
    if (/^\/v1\/projects\/[^/]+\/databases\//.test(path)) return firestore.rest(req, res, address);
    if (/^\/(identitytoolkit|securetoken)\.googleapis\.com\/|^\/emulator\//.test(path))
      return auth.handle(req, res, address);
    if (path.startsWith('/v0/b/')) return storage.handle(req, res, address);
    if (/^(\/(upload|download)?(\/?storage\/v1))?\/b\//.test(path))
      return storageJson.handle(req, res, address);
    const call = /^\/[^/]+\/europe-west1\/([^/]+)/.exec(path);
    if (call) return functions.handle(req, res, call[1]!);
    json(res, 404, { error: { code: 404, message: `no handler for ${path}`, status: 'NOT_FOUND' } });
  }

  const server = createServer((req, res) => {
    answer(req, res).catch((error) => {
      console.error(error);
      if (res.headersSent) res.end();
      else json(res, 500, { error: { code: 500, message: 'internal error', status: 'INTERNAL' } });
    });
  });
  server.keepAliveTimeout = 65_000;
  server.requestTimeout = 0;

  const sockets = new WebSocketServer({ noServer: true });
  server.on('upgrade', (req, socket, head) => {
    const address = new URL(req.url!, 'http://local');
    if (address.pathname !== '/.ws' || stopping) return socket.destroy();
    sockets.handleUpgrade(
      req,
      socket,
      head,
      (ws) =>
        new RtdbSession(
          ws,
          treeOf(address.searchParams.get('ns') ?? projectId),
          req.headers.host!,
          (token) => (token === 'owner' && !req.headers.origin ? { admin: true } : auth.tokens.verify(token)),
          databaseRules,
        ),
    );
  });
  door.serve(server, firestore.grpc);

  /** Refuses first, then closes the streams: a client that reopens its stream on a dying server waits 5 to 15 s. */
  async function stop(): Promise<void> {
    if (stopping) return;
    stopping = true;
    door.close();
    firestore.channels.closeAll();
    for (const socket of sockets.clients) socket.close();
    await new Promise((done) => setTimeout(done, GOODBYE_MS));
    server.closeAllConnections();
    db.close();
  }
  return { url, stop };
}

function readRules(file: string, service: string): Match {
  const rules = parseRules(readRulesFile(file)).get(service);
  if (!rules) throw new StartupError(`${file} holds no rules for ${service}.`);
  return rules;
}

function readRulesFile(file: string): string {
  try {
    return readFileSync(file, 'utf8');
  } catch (error) {
    throw new StartupError(`The rules file ${file} cannot be read: ${(error as Error).message}`);
  }
}
