import type { Server as HttpServer } from 'node:http';
import type { Http2Server } from 'node:http2';
import { type AddressInfo, createServer, type Socket } from 'node:net';
import { StartupError } from '../startupError.js';

export interface OnePort {
  port: number;
  /** Connections that came earlier have waited. */
  serve(http: HttpServer, http2: Http2Server): void;
  /** Resolves when there is memory for another answer. */
  room(): Promise<void>;
  /** Takes no new connections; those that are open stay. */
  close(): void;
  /** Cuts what is still open. */
  cut(): void;
}

/** What all clients together may leave unread. */
const MOST_UNREAD = 256 * 1024 * 1024;
const CHECK_MS = 250;

/** Whoever has left most unread is cut off, and may come back to read on. False when that was not necessary. */
function cutIdleReaders(open: ReadonlySet<Socket>): boolean {
  let unread = 0;
  for (const socket of open) unread += socket.writableLength;
  if (unread <= MOST_UNREAD) return false;
  for (const socket of [...open].sort((a, b) => b.writableLength - a.writableLength)) {
    unread -= socket.writableLength;
    socket.destroy();
    if (unread <= MOST_UNREAD) break;
  }
  return true;
}

/** One port for HTTP/1.1 and HTTP/2 (gRPC, from Node): the first bytes of a connection tell them apart. */
export async function listenOnePort(port: number): Promise<OnePort> {
  let begin: (servers: { http: HttpServer; http2: Http2Server }) => void;
  const servers = new Promise<{ http: HttpServer; http2: Http2Server }>((resolve) => {
    begin = resolve;
  });
  const open = new Set<Socket>();
  const front = createServer({ noDelay: true }, (socket) => {
    open.add(socket);
    socket.on('close', () => open.delete(socket));
    socket.on('error', () => {}); // a cut line is the client's matter
    socket.once('readable', () => {
      void servers.then(({ http, http2 }) => {
        const start = socket.read() as Buffer | null;
        if (!start) return;
        socket.unshift(start);
        const isHttp2 = start.subarray(0, 4).toString('latin1') === 'PRI ';
        (isHttp2 ? http2 : http).emit('connection', socket);
      });
    });
  });
  const check = setInterval(() => cutIdleReaders(open), CHECK_MS).unref();
  front.once('close', () => clearInterval(check));
  await new Promise<void>((resolve, reject) => {
    front.once('error', (error: NodeJS.ErrnoException) =>
      reject(
        error.code === 'EADDRINUSE'
          ? new StartupError(
              `Port ${port} is in use. Stop the other program or choose another port with --port.`,
            )
          : error,
      ),
    );
    front.listen(port, '127.0.0.1', resolve);
  });
  return {
    port: (front.address() as AddressInfo).port,
    serve: (http, http2) => begin({ http, http2 }),
    async room() {
      // What a cut line held is free only after a turn of the event loop.
      while (cutIdleReaders(open)) await new Promise((done) => setImmediate(done));
    },
    close: () => front.close(),
    cut: () => {
      for (const socket of open) socket.destroy();
    },
  };
}
