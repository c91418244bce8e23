import { existsSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { pipeline } from 'node:stream/promises';
import type { Db } from '../db.js';
import { isServerLibrary } from '../http/access.js';
import { HttpError } from '../http/httpError.js';
import { json, LARGE_BODY, readBody } from '../http/respond.js';
import { DocumentEvents } from './documentEvents.js';
import { Schedules } from './schedules.js';
import { NotRunning, WorkerProcess } from './workerProcess.js';

/** A page of another origin may not read the answers, whatever the function itself says. */
const OWN_HEADERS = /^(access-control-|vary$|connection$|keep-alive$|transfer-encoding$)/;

interface Settings {
  entry: string;
  env: Record<string, string>;
  /** Whether a token was made here and still counts. */
  isValidToken: (token: string) => boolean;
}

/** Runs the functions that are written for the hosted backend: calls, triggers and schedules. */
export class FunctionsHost {
  readonly events: DocumentEvents;
  private readonly schedules: Schedules;
  private readonly worker: WorkerProcess | undefined;

  constructor(
    db: Db,
    private readonly settings: Settings,
  ) {
    this.events = new DocumentEvents(db, (name, event) => this.deliver(name, event));
    this.schedules = new Schedules(db, (name) => {
      this.runSchedule(name).catch((error) => {
        // An end on purpose cuts off what runs.
        if (!this.worker?.stopped) console.error(`${name} failed:`, error);
      });
    });
    if (existsSync(settings.entry))
      this.worker = new WorkerProcess(settings.entry, settings.env, (manifest) => {
        this.events.resume(manifest);
        this.schedules.plan(manifest.schedules);
      });
    else {
      console.error(`No server functions at ${settings.entry}: calls to them fail until they are built.`);
      this.events.resume({ documents: [], places: [] });
    }
  }

  /** A call from a client. The functions library takes every token of a local backend for real, so it is checked here. */
  async serveCall(req: IncomingMessage, res: ServerResponse, name: string): Promise<void> {
    const { authorization } = req.headers;
    if (authorization && !this.settings.isValidToken(authorization.replace(/^Bearer /, '')))
      return fail(res, 401, 'UNAUTHENTICATED', 'Unauthenticated');
    const body = await readBody(req, LARGE_BODY);
    const worker = await this.loadedWorker();
    if (!worker) return fail(res, 503, 'UNAVAILABLE', 'The server functions are not running.');
    if (!worker.manifest?.requests.includes(name)) return fail(res, 404, 'NOT_FOUND', `No function ${name}.`);
    const headers = pick(req.headers, ['authorization', 'content-type', 'accept', 'user-agent', 'origin']);
    const answer = await worker.ask(`/request/${name}`, req.method!, headers, body).catch(() => null);
    if (!answer) return fail(res, 500, 'INTERNAL', 'INTERNAL');
    for (const [key, value] of Object.entries(answer.headers))
      if (value !== undefined && !OWN_HEADERS.test(key)) res.setHeader(key, value);
    res.writeHead(answer.statusCode!);
    await pipeline(answer, res).catch(() => res.destroy()); // one of the two ended in the middle
  }

  /** Schedules by name, and one of them now when the operator asks for it. */
  async serveSchedules(req: IncomingMessage, res: ServerResponse, name: string | undefined): Promise<void> {
    if (!isServerLibrary(req.headers.authorization))
      throw new HttpError(403, 'Only the operator may do this.');
    const schedules = (await this.loadedWorker())?.manifest?.schedules ?? [];
    if (!name) return json(res, 200, { schedules });
    if (req.method !== 'POST' || !schedules.some((schedule) => schedule.name === name))
      throw new HttpError(404, `No schedule ${name}.`);
    await this.runSchedule(name);
    json(res, 200, {});
  }

  stop(): void {
    this.schedules.stop();
    this.worker?.stop();
  }

  private async loadedWorker(): Promise<WorkerProcess | undefined> {
    return (await this.worker?.ready()) ? this.worker : undefined;
  }

  /** What follows from a change waits for functions that cannot start now. */
  private async deliver(name: string, event: object): Promise<boolean> {
    for (;;) {
      await this.worker?.back();
      try {
        return (await this.run(`/event/${name}`, Buffer.from(JSON.stringify(event)))) < 500;
      } catch (error) {
        if (!(error instanceof NotRunning)) throw error;
      }
    }
  }

  private async runSchedule(name: string): Promise<void> {
    const status = await this.run(`/request/${name}`, Buffer.from('{}'));
    if (status >= 500) throw new Error(`answered ${status}`);
  }

  /** Gives the status of the answer. */
  private async run(path: string, body: Buffer): Promise<number> {
    const worker = await this.loadedWorker();
    if (!worker) throw new NotRunning('The server functions are not running.');
    const answer = await worker.ask(path, 'POST', { 'content-type': 'application/json' }, body);
    answer.resume();
    return answer.statusCode!;
  }
}

function fail(res: ServerResponse, code: number, status: string, message: string): void {
  json(res, code, { error: { status, message } });
}

const pick = (headers: IncomingMessage['headers'], names: string[]): Record<string, string> =>
  Object.fromEntries(
    names.flatMap((name) => (headers[name] === undefined ? [] : [[name, String(headers[name])]])),
  );
