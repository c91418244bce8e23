import { expect, it, vi } from 'vitest';
import { openDb } from '../db.js';
import { emptyFolder, fixture } from '../testing/runningBackend.js';
import { FunctionsHost } from './functionsHost.js';
import type { Manifest } from './manifest.js';

const heard: string[] = [];

/** Its functions cannot start for a long time. */
vi.mock('./workerProcess.js', async (original) => ({
  ...(await original()),
  WorkerProcess: class {
    private waits = 0;
    constructor(_entry: string, _env: object, onReady: (manifest: Manifest) => void) {
      const document = {
        name: 'follow',
        kind: 'written',
        database: 'default',
        document: 'posts/{id}',
        retry: false,
      } as const;
      queueMicrotask(() => onReady({ requests: [], places: [], documents: [document], schedules: [] }));
    }
    ready = async () => ++this.waits > 20;
    back = async () => {};
    ask = async (path: string) => {
      heard.push(path);
      return { statusCode: 204, resume() {} };
    };
    stop() {}
  },
}));

it('keeps what follows from a change until the functions can start', async () => {
  const db = openDb(emptyFolder());
  const host = new FunctionsHost(db, { entry: fixture('functions.mjs'), env: {}, isValidToken: () => true });
  const name = 'projects/p/databases/default/documents/posts/a';
  const after = { name, fields: {}, created: 1, updated: 1 };
  host.events.record([{ name, before: null, after, version: 1 }]);
  await vi.waitFor(() => {
    host.events.run();
    expect(heard).toEqual(['/event/follow']);
  });
  host.stop();
  db.close();
});
