import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { deleteApp, type FirebaseApp, initializeApp, setLogLevel } from 'firebase/app';
import { type Auth, connectAuthEmulator, initializeAuth, signInWithEmailAndPassword } from 'firebase/auth';
import { connectDatabaseEmulator, type Database, forceWebSockets, getDatabase } from 'firebase/database';
import { connectFirestoreEmulator, type Firestore, getFirestore } from 'firebase/firestore';
import { connectFunctionsEmulator, type Functions, getFunctions } from 'firebase/functions';
import { connectStorageEmulator, type FirebaseStorage, getStorage } from 'firebase/storage';
import { type AdminServices, connectAdmin } from '../../operator/connect';

export const PASSWORD = 'Deneme123';

/** The client as the interface has it, for one visitor. */
export interface Client {
  app: FirebaseApp;
  auth: Auth;
  db: Firestore;
  rtdb: Database;
  storage: FirebaseStorage;
  functions: Functions;
}

forceWebSockets();
setLogLevel('silent'); // a refusal is often what a test wants

/** A local backend of its own, with an empty data folder. */
export class LocalBackend {
  readonly admin: AdminServices;
  /** What it has written to its log since it answers. */
  log = '';
  private clients: Client[] = [];

  private constructor(
    private process: ChildProcess,
    private folder: string,
    readonly port: number,
    private restart: () => Promise<ChildProcess>,
  ) {
    this.admin = connectAdmin({ port });
    process.stderr!.on('data', (text) => (this.log += text));
  }

  /**
   * `settings` are environment variables, `options` those of the command line. Its log is shown, unless a test has it
   * refuse things on purpose, hundreds of times.
   */
  static async start(
    settings: Record<string, string> = {},
    options: readonly string[] = [],
    showsLog = true,
  ): Promise<LocalBackend> {
    const folder = mkdtempSync(join(tmpdir(), 'keldo-'));
    const run = async (wanted: number) => {
      const child = spawn(
        process.execPath,
        ['--import', 'tsx', 'backend/main.ts', '--port', String(wanted), '--data', folder, ...options],
        { stdio: ['ignore', 'pipe', 'pipe'], env: { ...process.env, ...settings } },
      );
      if (showsLog) child.stderr!.pipe(process.stderr, { end: false });
      for await (const line of createInterface(child.stdout!)) {
        const ready = /^ready .*:(\d+)/.exec(line);
        if (ready) return { child, port: Number(ready[1]) };
      }
      throw new Error('The local backend did not start.');
    };
    const { child, port } = await run(0);
    return new LocalBackend(child, folder, port, async () => (await run(port)).child);
  }

  /** Cuts off whatever it is doing, and starts it again with the same data. */
  async cutOff(): Promise<void> {
    const ended = once(this.process, 'exit');
    this.process.kill('SIGKILL');
    await ended;
    this.process = await this.restart();
  }

  /** A visitor who is not signed in yet. */
  visit(): Client {
    const { port } = this;
    const app = initializeApp(
      {
        projectId: 'demo-keldo',
        apiKey: 'local',
        storageBucket: 'demo-keldo.appspot.com',
        databaseURL: `http://127.0.0.1:${port}?ns=demo-keldo`,
      },
      `visitor-${this.clients.length}-${port}`,
    );
    const client: Client = {
      app,
      auth: initializeAuth(app),
      db: getFirestore(app, 'default'),
      rtdb: getDatabase(app),
      storage: getStorage(app),
      functions: getFunctions(app, 'europe-west1'),
    };
    connectAuthEmulator(client.auth, `http://127.0.0.1:${port}`, { disableWarnings: true });
    connectFirestoreEmulator(client.db, '127.0.0.1', port);
    connectDatabaseEmulator(client.rtdb, '127.0.0.1', port);
    connectStorageEmulator(client.storage, '127.0.0.1', port);
    connectFunctionsEmulator(client.functions, '127.0.0.1', port);
    this.clients.push(client);
    return client;
  }

  async signIn(email: string, password = PASSWORD): Promise<Client> {
    const client = this.visit();
    await signInWithEmailAndPassword(client.auth, email, password);
    return client;
  }

  /** Runs a scheduled function now. */
  async runSchedule(name: string): Promise<void> {
    const address = `http://127.0.0.1:${this.port}/emulator/v1/projects/demo-keldo/schedules/${name}:run`;
    const answer = await fetch(address, { method: 'POST', headers: { authorization: 'Bearer owner' } });
    if (!answer.ok) throw new Error(`The schedule ${name} answered with status ${answer.status}.`);
  }

  async stop(): Promise<void> {
    await Promise.all(this.clients.map(({ app }) => deleteApp(app)));
    await this.admin.close();
    const ended = once(this.process, 'exit');
    this.process.kill('SIGTERM');
    await ended;
    rmSync(this.folder, { recursive: true, force: true });
    const unindexed = /^No index .*/m.exec(this.log);
    if (unindexed) throw new Error(unindexed[0]);
  }
}
