/*
 * Serves the built interface over HTTP on a fixed port of the loopback address, and tries again
 * for a while when that port is taken. The caller gets the server only once it listens.
 */
import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { LOCAL_ORIGIN, LOCAL_PORT } from './addresses';
import { WEB_BUILD_DIR } from './config';
import { serveWebFiles } from './webFiles';

const PORT_DENEME_SAYISI = 12;
/**
 * In milliseconds: 12 retries make 13 attempts in all, with about 6 seconds of waiting between the
 * first and the last.
 */
const PORT_DENEME_ARALIGI = 500;

export const isPortBusy = (error: unknown) => (error as NodeJS.ErrnoException).code === 'EADDRINUSE';

/** After an update the old process may hold the port for a moment longer: `deneme` counts the retries so far. */
export async function startLocalServer(deneme = 0): Promise<Server> {
  const server = createServer(serveWebFiles(WEB_BUILD_DIR, process.env.KELDO_BACKEND));
  try {
    // The promise of once rejects if the server emits 'error' first, which is how a taken port
    // reaches the catch.
    await once(server.listen(LOCAL_PORT, '127.0.0.1'), 'listening');
    console.log(`[Keldo] Yerel sunucu: ${LOCAL_ORIGIN}`);
    return server;
  } catch (error) {
    if (!isPortBusy(error)) throw error;
    if (deneme === PORT_DENEME_SAYISI) {
      console.error(`[Keldo] Port ${LOCAL_PORT} surekli mesgul.`);
      throw error;
    }
  }
  console.log(`[Keldo] Port ${LOCAL_PORT} mesgul, tekrar deneniyor (${deneme + 1}/${PORT_DENEME_SAYISI})`);
  await wait(PORT_DENEME_ARALIGI);
  return startLocalServer(deneme + 1);
}
