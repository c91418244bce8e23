import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { createServer as createNetServer } from 'node:net';
import { join } from 'node:path';
import { WebSocketServer } from 'ws';
import { Auth } from './auth/service.js';
import { openDb } from './db.js';
import { type Caller, Firestore } from './firestore/service.js';
import { RpcError } from './firestore/types.js';
import { FunctionHost } from './functions/host.js';
import { cors, json, preflight } from './http/respond.js';
import { RtdbRules } from './rtdb/rules.js';
import { RtdbSession } from './rtdb/session.js';
import { Tree } from './rtdb/store.js';
import { firestoreGuard } from './rules/firestoreGuard.js';
import { parseRules } from './rules/parse.js';
import { storageGuard } from './rules/storageGuard.js';
import { StorageJson } from './storage/json.js';
import { Storage } from './storage/service.js';

const port = Number(process.env.PORT ?? 9199);
const dir = process.env.DATA ?? join(import.meta.dirname, '..', 'data');
const projectId = process.env.PROJECT ?? 'demo-local';
const db = openDb(dir);
const auth = new Auth(db, projectId);

function caller(authorization: string | undefined): Caller {
  const token = authorization?.replace(/^(Bearer|Firebase) /, '');
  if (!token) return { admin: false, uid: null, token: {} };
  if (token === 'owner') return { admin: true, uid: null, token: {} };
  const claims = auth.tokens.verify(token);
  if (!claims) throw new RpcError('UNAUTHENTICATED', 'invalid or expired token');
  return { admin: false, uid: claims.user_id, token: claims };
}
const rules = parseRules(
  readFileSync(process.env.RULES ?? join(import.meta.dirname, '..', 'firestore.rules'), 'utf8'),
);
const firestore: Firestore = new Firestore(
  db,
  firestoreGuard(rules.get('cloud.firestore')!, () => firestore.store),
  caller,
);
const storage = new Storage(
  db,
  dir,
  storageGuard(rules.get('firebase.storage')!, () => firestore.store, projectId),
  caller,
);
const storageJson = new StorageJson(storage);
const functions = new FunctionHost();
await functions.load(process.env.FUNCTIONS);
firestore.store.on('commit', functions.triggers.onCommit);
const rtdbRules = new RtdbRules(
  JSON.parse(
    readFileSync(
      process.env.DATABASE_RULES ?? join(import.meta.dirname, '..', 'database.rules.json'),
      'utf8',
    ),
  ),
);
const trees = new Map<string, Tree>();
const treeOf = (ns: string) => {
  let t = trees.get(ns);
  if (!t) trees.set(ns, (t = new Tree(db, ns)));
  return t;
};

const server = createServer(async (req, res) => {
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
  const url = new URL(req.url!, 'http://local');
  const p = url.pathname;
  // `Bearer owner` and the addresses of the server library give full rights: never to a page, which always sends an origin.
  const asServer =
    req.headers.authorization === 'Bearer owner' || /^\/(b|upload)\/|\/v1\/projects\/[^/]+\/accounts/.test(p);
  if (asServer && (req.headers.origin || req.headers['sec-fetch-site']))
    return json(res, 403, { error: { code: 403, message: 'not from a page', status: 'PERMISSION_DENIED' } });
  try {
    if (p.startsWith('/google.firestore.v1.Firestore/'))
      return await firestore.channels.handle(req, res, url);
    if (/^\/v1\/projects\/[^/]+\/databases\//.test(p)) return await firestore.rest(req, res, url);
    if (/^\/(identitytoolkit|securetoken)\.googleapis\.com\/|^\/emulator\//.test(p))
      return await auth.handle(req, res, url);
    if (p.startsWith('/v0/b/')) return await storage.handle(req, res, url);
    if (/^(\/(upload|download)?(\/?storage\/v1))?\/b\//.test(p))
      return await storageJson.handle(req, res, url);
    const call = /^\/[^/]+\/(?:europe-west1|us-central1)\/([^/]+)/.exec(p);
    if (call) return functions.handle(req, res, call[1]);
    json(res, 404, { error: { code: 404, message: `no handler for ${p}`, status: 'NOT_FOUND' } });
  } catch (e) {
    if (!res.headersSent)
      json(res, 500, { error: { code: 500, message: String((e as Error).stack), status: 'INTERNAL' } });
    else res.end();
  }
});
const sockets = new WebSocketServer({ noServer: true });
server.on('upgrade', (req, socket, head) => {
  const url = new URL(req.url!, 'http://local');
  if (url.pathname !== '/.ws' || stopping) return socket.destroy();
  sockets.handleUpgrade(
    req,
    socket,
    head,
    (ws) =>
      new RtdbSession(
        ws,
        treeOf(url.searchParams.get('ns') ?? projectId),
        req.headers.host!,
        (t) => (t === 'owner' && !req.headers.origin ? { admin: true } : auth.tokens.verify(t)),
        rtdbRules,
      ),
  );
});
server.keepAliveTimeout = 65_000;
server.requestTimeout = 0;
// One port: the first bytes tell HTTP/2 (gRPC, from Node) and HTTP/1.1 (everything else) apart.
const front = createNetServer({ noDelay: true }, (socket) => {
  socket.on('error', () => {});
  socket.once('readable', () => {
    const head = socket.read() as Buffer | null;
    if (!head) return;
    socket.unshift(head);
    (head.subarray(0, 4).toString('latin1') === 'PRI ' ? firestore.grpc : server).emit('connection', socket);
  });
});
front.listen(port, '127.0.0.1', () => console.log(`local backend on ${port}`));

let stopping = false;
/** Refuse first, then close the streams: a client that reopens its stream on a dying server waits 5 to 15 s before it tries again. */
function stop() {
  if (stopping) return;
  stopping = true;
  front.close();
  firestore.channels.closeAll();
  for (const ws of sockets.clients) ws.close();
  setTimeout(() => {
    server.closeAllConnections();
    db.close();
    process.exit(0);
  }, 150);
}
process.on('SIGTERM', stop);
process.on('SIGINT', stop);
