import { createServer } from 'node:http';
import type { ServerHttp2Session } from 'node:http2';
import { openDb } from '../db.js';
import type { Caller } from '../firestore/access.js';
import type { Indexes } from '../firestore/indexes.js';
import { Firestore } from '../firestore/service.js';
import { answerError } from '../http/answerError.js';
import { allowOrigin, answerPreflight } from '../http/cors.js';
import { listenOnePort } from '../http/onePort.js';
import { firestoreGuard } from '../rules/firestoreGuard.js';
import { parseRules } from '../rules/parse.js';

import { PROJECT } from './project.js';

const OPEN_RULES = `service cloud.firestore {
  match /databases/{database}/documents { match /{path=**} { allow read, write; } }
}`;

export interface DocumentServer {
  port: number;
  firestore: Firestore;
  stop(): void;
}

/** The document database alone, without sign-in: it believes every token. */
export async function startDocumentServer(
  folder: string,
  port = 0,
  rules = OPEN_RULES,
  indexes?: Indexes,
): Promise<DocumentServer> {
  const door = await listenOnePort(port);
  const db = openDb(folder);
  const match = parseRules(rules).get('cloud.firestore')!;
  const firestore: Firestore = new Firestore(
    db,
    firestoreGuard(match, () => firestore.store),
    believe,
    PROJECT,
    indexes,
  );
  const http = createServer((req, res) => {
    const { origin } = req.headers;
    allowOrigin(req, res, origin ? [origin] : []);
    const address = new URL(req.url!, 'http://local');
    const answer = async () => {
      if (req.method === 'OPTIONS') answerPreflight(req, res);
      else if (address.pathname.startsWith('/v1/')) await firestore.rest(req, res, address);
      else await firestore.channels.handle(req, res, address);
    };
    answer().catch((error) => answerError(req, res, error));
  });
  http.requestTimeout = 0;
  const sessions = new Set<ServerHttp2Session>();
  firestore.grpc.on('session', (session) => sessions.add(session));
  door.serve(http, firestore.grpc);
  return {
    port: door.port,
    firestore,
    stop() {
      door.close();
      http.closeAllConnections();
      for (const session of sessions) session.destroy();
      db.close();
    },
  };
}

function believe(authorization: string | undefined): Caller {
  const token = authorization?.replace('Bearer ', '');
  if (!token) return { admin: false, uid: null, token: {} };
  if (token === 'owner') return { admin: true, uid: null, token: {} };
  const claims = JSON.parse(Buffer.from(token.split('.')[1]!, 'base64url').toString());
  return { admin: false, uid: claims.sub, token: claims };
}

// Run as a program, for tests that end it without warning.
if (process.argv[1] === import.meta.filename) {
  const [folder, port] = process.argv.slice(2);
  const server = await startDocumentServer(folder!, Number(port));
  console.log(`ready ${server.port}`);
}
