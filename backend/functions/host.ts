import { existsSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { createRequire } from 'node:module';
import { pathToFileURL } from 'node:url';
import { json } from '../http/respond.js';
import { Triggers } from './triggers.js';

/** Runs the functions written for the hosted backend, unchanged: each export is a request handler. */
export class FunctionHost {
  private app: any = null;
  readonly triggers = new Triggers();
  private names = new Map<string, any>();
  async load(entry: string, projectId: string, url: string): Promise<void> {
    if (!existsSync(entry)) {
      console.error(`No server functions at ${entry}: calls to them fail until they are built.`);
      return;
    }
    const host = url.replace('http://', '');
    Object.assign(process.env, {
      GCLOUD_PROJECT: projectId,
      FUNCTIONS_EMULATOR: 'true',
      METADATA_SERVER_DETECTION: 'none',
      FIREBASE_CONFIG: JSON.stringify({
        projectId,
        databaseURL: `${url}?ns=${projectId}`,
        storageBucket: `${projectId}.appspot.com`,
      }),
      FIREBASE_AUTH_EMULATOR_HOST: host,
      FIRESTORE_EMULATOR_HOST: host,
      FIREBASE_DATABASE_EMULATOR_HOST: host,
      FIREBASE_STORAGE_EMULATOR_HOST: host,
    });
    const mod = await import(pathToFileURL(entry).href);
    for (const [name, fn] of Object.entries(mod))
      if (typeof fn === 'function') {
        this.names.set(name, fn);
        this.triggers.add(fn);
      }
    const express = createRequire(entry)('express');
    this.app = express();
    this.app.use(
      express.json({
        limit: '32mb',
        verify: (req: any, _: unknown, buf: Buffer) => {
          req.rawBody = buf;
        },
      }),
    );
    this.app.use((req: any, res: any) => this.names.get(req.path.split('/')[3])(req, res));
  }
  handle(req: IncomingMessage, res: ServerResponse, name: string): void {
    if (!this.names.has(name))
      return json(res, 404, { error: { status: 'NOT_FOUND', message: `no function ${name}` } });
    this.app(req, res);
  }
}
