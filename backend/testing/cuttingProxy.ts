import { type AddressInfo, connect, createServer, type Socket } from 'node:net';

export interface CuttingProxy {
  port: number;
  /** How many connections were cut so far. */
  cuts: number;
  stop(): void;
}

/** Passes everything on, but every so often breaks each connection with the given chance. */
export async function startCuttingProxy(
  target: number,
  everyMs: number,
  chance = 0.5,
): Promise<CuttingProxy> {
  const open = new Set<Socket>();
  const server = createServer((client) => {
    const backend = connect(target, '127.0.0.1');
    open.add(client);
    const end = () => {
      open.delete(client);
      client.destroy();
      backend.destroy();
    };
    for (const [from, to] of [
      [client, backend],
      [backend, client],
    ] as const) {
      from.on('error', end).on('close', end);
      from.pipe(to);
    }
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const timer = setInterval(() => {
    for (const client of open) {
      if (Math.random() >= chance) continue;
      proxy.cuts++;
      client.destroy();
    }
  }, everyMs);
  const proxy: CuttingProxy = {
    port: (server.address() as AddressInfo).port,
    cuts: 0,
    stop() {
      clearInterval(timer);
      server.close();
      for (const client of open) client.destroy();
    },
  };
  return proxy;
}
