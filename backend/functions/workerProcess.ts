import { type ChildProcess, fork } from 'node:child_process';
import { randomUUID } from 'node:crypto';
import { mkdtempSync, rmSync } from 'node:fs';
import { type IncomingMessage, request } from 'node:http';
import { tmpdir } from 'node:os';
import { extname, join } from 'node:path';
import { createInterface } from 'node:readline';
import { fileURLToPath } from 'node:url';
import type { Manifest } from './manifest.js';

const PATIENCE_MS = 15_000;
const FIRST_PAUSE_MS = 200;
const LONGEST_PAUSE_MS = 30_000;
/** A process that has run this long was not ended by its start. */
const HEALTHY_MS = 10_000;
/** What the functions library says of every call, and of every deleted document. */
const LIBRARY_TALK = /"severity":"DEBUG"|Snapshot has no readTime/;
const WORKER = fileURLToPath(new URL(`./worker${extname(import.meta.url)}`, import.meta.url));

/** Nobody has heard the question. */
export class NotRunning extends Error {}

/** Keeps the process with the server functions running and talks to it through a pipe that no page can reach. */
export class WorkerProcess {
  private child: ChildProcess | undefined;
  private pipe = '';
  private pause = FIRST_PAUSE_MS;
  private restart: NodeJS.Timeout | undefined;
  private waiting: (() => void)[] = [];
  stopped = false;
  manifest: Manifest | undefined;

  constructor(
    private readonly entry: string,
    private readonly env: Record<string, string>,
    private readonly onReady: (manifest: Manifest) => void,
  ) {
    this.start();
  }

  /** Waits for a process that is starting, but not for ever. */
  async ready(): Promise<boolean> {
    if (this.pipe) return true;
    await new Promise<void>((resolve) => {
      const timer = setTimeout(resolve, PATIENCE_MS);
      this.waiting.push(() => {
        clearTimeout(timer);
        resolve();
      });
    });
    return this.pipe !== '';
  }

  /** Waits as long as it takes. */
  async back(): Promise<void> {
    if (!this.pipe) await new Promise<void>((resolve) => this.waiting.push(resolve));
  }

  /** Rejects when the process ends before it has answered, and with `NotRunning` when there was none to ask. */
  async ask(
    path: string,
    method: string,
    headers: Record<string, string>,
    body: Buffer,
  ): Promise<IncomingMessage> {
    if (!(await this.ready())) throw new NotRunning('The server functions are not running.');
    const socketPath = this.pipe;
    try {
      return await new Promise((resolve, reject) => {
        const length = { 'content-length': body.length };
        // A connection of its own: the process may just be closing one that was used before.
        request({ socketPath, path, method, headers: { ...headers, ...length }, agent: false }, resolve)
          .on('error', reject)
          .end(body);
      });
    } catch (error) {
      // The process has ended, though its end is not reported yet: nobody has heard the question.
      if (!['ECONNREFUSED', 'ENOENT'].includes((error as NodeJS.ErrnoException).code ?? '')) throw error;
      if (this.pipe === socketPath) this.pipe = '';
      return this.ask(path, method, headers, body);
    }
  }

  stop(): void {
    this.stopped = true;
    clearTimeout(this.restart);
    this.child?.kill();
  }

  private start(): void {
    const started = Date.now();
    const folder = mkdtempSync(join(tmpdir(), 'functions-'));
    const pipe = process.platform === 'win32' ? `\\\\.\\pipe\\${randomUUID()}` : join(folder, 'pipe');
    const child = fork(WORKER, [this.entry, pipe], {
      env: { ...process.env, ...this.env },
      stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
    });
    // Standard output belongs to the backend's own messages.
    for (const output of [child.stdout!, child.stderr!])
      createInterface(output).on('line', (line) => {
        if (!LIBRARY_TALK.test(line)) console.error(line);
      });
    this.child = child;
    child.once('message', (manifest) => {
      this.manifest = manifest as Manifest;
      this.pipe = pipe;
      for (const go of this.waiting.splice(0)) go();
      this.onReady(this.manifest);
    });
    child.once('exit', (code, signal) => {
      rmSync(folder, { recursive: true, force: true });
      this.pipe = '';
      if (this.stopped) return;
      if (Date.now() - started > HEALTHY_MS) this.pause = FIRST_PAUSE_MS;
      console.error(`The server functions ended (${signal ?? code}) and start again in ${this.pause} ms.`);
      this.restart = setTimeout(() => this.start(), this.pause);
      this.pause = Math.min(this.pause * 2, LONGEST_PAUSE_MS);
    });
  }
}
