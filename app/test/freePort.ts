import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { beforeEach } from 'vitest';
import { LOCAL_PORT } from '../src/addresses';

const isFree = () =>
  new Promise<boolean>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(LOCAL_PORT, '127.0.0.1', () => probe.close(() => resolve(true)));
  });

// The system also lends the program's fixed port to outgoing connections, and a closed one keeps it for a minute.
beforeEach(async () => {
  const end = Date.now() + 70_000;
  while (!(await isFree())) {
    if (Date.now() > end) throw new Error(`Port ${LOCAL_PORT} is in use: end the program that holds it`);
    await wait(200);
  }
}, 75_000);
