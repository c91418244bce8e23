import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer } from 'ws';
import { checkAccess, isServerLibrary } from './http/access.js';
import { answerError } from './http/answerError.js';
import { allowOrigin, answerPreflight } from './http/cors.js';
import { HttpError } from './http/httpError.js';
import { listenOnePort } from './http/onePort.js';
import { json } from './http/respond.js';
import type { BackendOptions } from './options.js';
import { route } from './router.js';
import { MAX_MESSAGE } from './rtdb/frames.js';
import { RealtimeSession } from './rtdb/session.js';
import { openServices } from './services.js';

/** Long enough for the clients to read that their streams ended. */
const GOODBYE_MS = 150;

export interface Backend {
  address: string;
  stop(): Promise<void>;
}

export async function startBackend(options: BackendOptions): Promise<Backend> {
  const door = await listenOnePort(options.port);
  const address = `http://127.0.0.1:${door.port}`;
  const services = openServices(options, address);
  const { auth, firestore, functions, realtime } = services;
  let stopping = false;

  async function answer(req: IncomingMessage, res: ServerResponse): Promise<void> {
    allowOrigin(req, res, options.origins);
    const url = addressOf(req);
    checkAccess(req.headers, url.pathname, options.origins);
    if (stopping) return refuseWhileStopping(res, url);
    if (req.method === 'OPTIONS') return answerPreflight(req, res);
    await door.room();
    await route(services, req, res, url);
  }
  const server = createServer((req, res) => {
    answer(req, res).catch((error) => answerError(req, res, error));
  });
  server.keepAliveTimeout = 65_000;
  server.requestTimeout = 0; // a large upload on a slow disk takes its time

  const lines = new WebSocketServer({ noServer: true, maxPayload: MAX_MESSAGE });
  server.on('upgrade', (req, socket: Duplex, head) => {
    socket.on('error', () => socket.destroy());
    try {
      const { pathname } = addressOf(req);
      checkAccess(req.headers, pathname, options.origins);
      if (pathname !== '/.ws' || stopping) throw new HttpError(404, 'No line here.');
    } catch {
      socket.end('HTTP/1.1 403 Forbidden\r\nConnection: close\r\n\r\n');
      return;
    }
    const fromPage = req.headers.origin !== undefined;
    lines.handleUpgrade(req, socket, head, (line) => {
      new RealtimeSession(line, realtime, req.headers.host!, {
        read: (token) =>
          !fromPage && isServerLibrary(`Bearer ${token}`) ? 'server' : auth.tokens.verify(token),
        hold: (token, end) => auth.lines.hold(token, end),
      });
    });
  });
  door.serve(server, firestore.grpc);

  /** Refuses first, then closes the streams: a client that reopens its stream on a dying server waits 5 to 15 s. */
  async function stop(): Promise<void> {
    if (stopping) return;
    stopping = true;
    // First, or functions would fail on a backend that is gone; what they did not finish is called again.
    functions.stop();
    door.close();
    firestore.channels.closeAll();
    for (const line of lines.clients) line.close();
    await new Promise((done) => setTimeout(done, GOODBYE_MS));
    door.cut();
    services.db.close();
  }
  return { address, stop };
}

function addressOf(req: IncomingMessage): URL {
  const base = 'http://local';
  if (!req.url?.startsWith('/') || !URL.canParse(base + req.url))
    throw new HttpError(400, 'Malformed address.');
  return new URL(base + req.url);
}

function refuseWhileStopping(res: ServerResponse, url: URL): void {
  res.setHeader('Connection', 'close');
  // This text ends a stream at once; after any other answer the client would pause for 5 to 15 s.
  if (url.searchParams.has('SID')) res.writeHead(400).end('Error: Unknown SID');
  else json(res, 503, { error: { code: 503, message: 'The backend is stopping.', status: 'UNAVAILABLE' } });
}
