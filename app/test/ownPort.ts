import { once } from 'node:events';
import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { afterAll, beforeAll, beforeEach } from 'vitest';
import { LOCAL_PORT } from '../src/addresses';

const PATIENCE = 150_000;
/** Whichever file holds it has the program's port, which is fixed, for its tests. Never lent to outgoing connections. */
const TURN = 19_832;

/** A server on the port as soon as nobody else has it. */
async function take(port: number, patience: number) {
  const end = Date.now() + patience;
  for (;;) {
    const server = createServer();
    const isTaken = await once(server.listen(port, '127.0.0.1'), 'listening').then(
      () => true,
      () => false,
    );
    if (isTaken) return server;
    if (Date.now() > end) throw new Error(`Port ${port} is in use: end the program that holds it`);
    await wait(200);
  }
}

let turn: Awaited<ReturnType<typeof take>>;
beforeAll(async () => {
  turn = await take(TURN, PATIENCE);
}, PATIENCE + 5_000);
afterAll(() => void turn?.close());

// The system also lends the program's port to outgoing connections, and a closed one keeps it for a minute.
beforeEach(async () => {
  const server = await take(LOCAL_PORT, 70_000);
  await new Promise((closed) => server.close(closed));
}, 75_000);
