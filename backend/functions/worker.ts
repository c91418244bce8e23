// The process that runs the server functions: a fault in one of them ends this process and not the backend.
import { rmSync } from 'node:fs';
import { dirname } from 'node:path';
import { pathToFileURL } from 'node:url';
import express, { type ErrorRequestHandler, type Request, type Response } from 'express';
import { describeFunctions } from './manifest.js';

type RequestFunction = (req: Request, res: Response) => unknown;
type EventFunction = (event: unknown) => unknown;

const [entry, pipe] = process.argv.slice(2) as [string, string];
process.on('disconnect', () => process.exit());
process.on('exit', () => {
  // A backend that was killed cannot tidy up.
  if (process.platform !== 'win32') rmSync(dirname(pipe), { recursive: true, force: true });
});
process.on('unhandledRejection', (error) =>
  console.error('A server function left an error unhandled:', error),
);

const exported = (await import(pathToFileURL(entry).href)) as Record<string, unknown>;

const app = express();
app.use(
  express.json({
    limit: '32mb',
    verify: (req, _res, body) => Object.assign(req, { rawBody: body }), // the functions library reads it
  }),
);
app.post('/event/:name', async (req, res) => {
  try {
    await (exported[req.params.name] as EventFunction)(req.body);
    res.status(204).end();
  } catch (error) {
    console.error(`The server function ${req.params.name} failed:`, error);
    res.status(500).end();
  }
});
app.all('/request/:name', (req, res) => (exported[req.params.name] as RequestFunction)(req, res));
app.use(((_error, _req, res, _next) => {
  res.status(400).json({ error: { status: 'INVALID_ARGUMENT', message: 'Bad Request' } });
}) satisfies ErrorRequestHandler);
app.listen(pipe, () => {
  if (!process.connected) process.exit(); // the backend ended while this was loading
  process.send!(describeFunctions(exported));
});
