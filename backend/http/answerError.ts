import type { IncomingMessage, ServerResponse } from 'node:http';
import { RpcError } from '../firestore/rpcError.js';
import { report } from '../report.js';
import { HttpError } from './httpError.js';
import { json } from './respond.js';

/** Tells the caller what it did wrong, but nothing about a fault of the backend: that goes to the log. */
export function answerError(req: IncomingMessage, res: ServerResponse, error: unknown): void {
  if (req.destroyed && !req.complete) return; // the line broke, there is nobody to answer
  const { status, body } = describe(error);
  if (res.headersSent) {
    res.destroy(); // a cut answer must not pass for a whole one
    return;
  }
  json(res, status, body);
  req.resume(); // who is still sending reads the answer only afterwards
}

function describe(error: unknown): { status: number; body: unknown } {
  if (error instanceof RpcError) return { status: error.http, body: error.toRest() };
  if (error instanceof HttpError)
    return { status: error.status, body: { error: { code: error.status, message: error.message } } };
  // Broken percent signs or JSON in a request
  if (error instanceof URIError || error instanceof SyntaxError)
    return { status: 400, body: { error: { code: 400, message: 'Malformed request.' } } };
  report(error);
  return { status: 500, body: { error: { code: 500, message: 'Internal error.', status: 'INTERNAL' } } };
}
