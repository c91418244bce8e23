import { once } from 'node:events';
import { createServer } from 'node:net';

// Below what the system lends to outgoing connections: there another program could get the port before its server starts.
const FIRST = 20_000;
const COUNT = 12_000;

/** Each process begins elsewhere, so that two that ask at the same moment do not get the same one. */
let next = (process.pid * 97) % COUNT;

async function isFree(port: number) {
  const server = createServer().listen(port, '127.0.0.1');
  try {
    await once(server, 'listening'); // rejects with an "error"
    return true;
  } catch {
    return false;
  } finally {
    server.close();
  }
}

/** For a server whose address has to be known before it starts. */
export async function freePort(): Promise<number> {
  for (let tries = 0; tries < COUNT; tries++) {
    const port = FIRST + next;
    next = (next + 1) % COUNT;
    if (await isFree(port)) return port;
  }
  throw new Error(`No port from ${FIRST} to ${FIRST + COUNT} is free.`);
}
