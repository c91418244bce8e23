import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { fileURLToPath } from 'node:url';
import { deleteApp, type FirebaseApp, initializeApp } from 'firebase/app';
import { type Auth, connectAuthEmulator, initializeAuth } from 'firebase/auth';
import { connectDatabaseEmulator, type Database, forceWebSockets, getDatabase } from 'firebase/database';
import { connectFunctionsEmulator, type Functions, getFunctions } from 'firebase/functions';
import { connectStorageEmulator, type FirebaseStorage, getStorage } from 'firebase/storage';
import { type App, initializeApp as initializeAdmin } from 'firebase-admin/app';
import { restartablePort } from './port.js';

export const MAIN = fileURLToPath(new URL('../main.ts', import.meta.url));
export const fixture = (name: string) => fileURLToPath(new URL(`fixtures/${name}`, import.meta.url));
const PROJECT = 'demo-keldo';
export const PAGE = 'http://localhost:5173';

export interface Client {
  auth: Auth;
  rtdb: Database;
  storage: FirebaseStorage;
  functions: Functions;
}

forceWebSockets();

/** What the command prints and how it ends, for starts that fail. */
export async function runMain(...args: string[]): Promise<{ code: number | null; said: string }> {
  const child = spawn(process.execPath, ['--import', 'tsx', MAIN, ...args], {
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  let said = '';
  for (const output of [child.stdout, child.stderr]) output.on('data', (text) => (said += text));
  const [code] = (await once(child, 'close')) as [number | null];
  return { code, said };
}

export const emptyFolder = () => mkdtempSync(join(tmpdir(), 'backend-test-'));

export function rulesAnd(...more: string[]): string[] {
  const rules = ['firestore.rules', 'storage.rules', 'database.rules.json'];
  const flags = ['--firestore-rules', '--storage-rules', '--database-rules'];
  return [...flags.flatMap((flag, i) => [flag, fixture(rules[i]!)]), ...more];
}

/** The real command with rules and functions of its own; it can be killed and started again on the same folder. */
export class RunningBackend {
  readonly folder = emptyFolder();
  private process: ChildProcess | undefined;
  private readonly apps: FirebaseApp[] = [];
  port = restartablePort();

  private constructor(private readonly args: string[]) {}

  static async start(...args: string[]): Promise<RunningBackend> {
    const backend = new RunningBackend(args);
    await backend.start();
    return backend;
  }

  get address(): string {
    return `http://127.0.0.1:${this.port}`;
  }

  /** Again on the same port, so that clients find it. */
  async start(): Promise<void> {
    const place = ['--port', String(this.port), '--data', this.folder];
    const args = [
      '--import',
      'tsx',
      MAIN,
      ...place,
      ...rulesAnd('--functions', fixture('functions.mjs')),
      ...this.args,
    ];
    this.process = spawn(process.execPath, args, { stdio: ['ignore', 'pipe', 'ignore'] });
    for await (const line of createInterface(this.process.stdout!)) {
      this.port = Number(/^ready .*:(\d+)$/.exec(line)?.[1]);
      return;
    }
    throw new Error('The backend did not start.');
  }

  async end(signal: NodeJS.Signals): Promise<void> {
    const ended = once(this.process!, 'exit');
    this.process!.kill(signal);
    await ended;
  }

  client(): Client {
    const app = initializeApp(
      {
        projectId: PROJECT,
        apiKey: 'local',
        storageBucket: `${PROJECT}.appspot.com`,
        databaseURL: `${this.address}?ns=${PROJECT}`,
      },
      `client-${this.port}-${this.apps.length}`,
    );
    this.apps.push(app);
    const auth = initializeAuth(app);
    connectAuthEmulator(auth, this.address, { disableWarnings: true });
    const [rtdb, storage, functions] = [getDatabase(app), getStorage(app), getFunctions(app, 'europe-west1')];
    connectDatabaseEmulator(rtdb, '127.0.0.1', this.port);
    connectStorageEmulator(storage, '127.0.0.1', this.port);
    connectFunctionsEmulator(functions, '127.0.0.1', this.port);
    return { auth, rtdb, storage, functions };
  }

  /** The server library with full rights. */
  admin(): App {
    const host = `127.0.0.1:${this.port}`;
    for (const product of ['FIREBASE_AUTH', 'FIRESTORE', 'FIREBASE_DATABASE', 'FIREBASE_STORAGE'])
      process.env[`${product}_EMULATOR_HOST`] = host;
    process.env.METADATA_SERVER_DETECTION = 'none';
    const storageBucket = `${PROJECT}.appspot.com`;
    const databaseURL = `${this.address}?ns=${PROJECT}`;
    return initializeAdmin({ projectId: PROJECT, storageBucket, databaseURL }, `admin-${this.port}`);
  }

  async stop(): Promise<void> {
    await Promise.all(this.apps.map(deleteApp));
    await this.end('SIGTERM');
    rmSync(this.folder, { recursive: true, force: true });
  }
}

/** The code that a client library reports, or "ok". */
export const codeOf = (work: Promise<unknown>): Promise<string> =>
  work.then(
    () => 'ok',
    (error: { code?: string; message: string }) => error.code ?? error.message,
  );
