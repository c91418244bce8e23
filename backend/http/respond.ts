import type { IncomingMessage, ServerResponse } from 'node:http';
import { HttpError } from './httpError.js';

/** Everybody else waits while a body is read. */
const MAX_BODY = 2 * 1024 * 1024;
/**
 * For commits, and for calls of functions, which carry files: the largest commit has 10 MiB, of which percent-encoding
 * can make three times that.
 */
export const LARGE_BODY = 32 * 1024 * 1024;

export async function readBody(req: IncomingMessage, limit = MAX_BODY): Promise<Buffer> {
  const tooLarge = () => new HttpError(413, `The request is larger than ${limit} bytes.`);
  if (Number(req.headers['content-length'] ?? 0) > limit) throw tooLarge();
  const chunks: Buffer[] = [];
  let size = 0;
  // The connection must outlive a refusal, or the caller never reads the answer.
  for await (const chunk of req.iterator({ destroyOnReturn: false }) as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size > limit) throw tooLarge();
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

/** The body as a JSON object; a body that is none is the caller's mistake. */
export async function readJson(req: IncomingMessage, limit?: number): Promise<Record<string, unknown>> {
  return parseObject((await readBody(req, limit)).toString('utf8') || '{}');
}

export function parseObject(text: string): Record<string, unknown> {
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {
    throw new HttpError(400, 'Invalid JSON.');
  }
  if (typeof value !== 'object' || value === null || Array.isArray(value))
    throw new HttpError(400, 'A JSON object is expected.');
  return value as Record<string, unknown>;
}

export function json(res: ServerResponse, status: number, body: unknown): void {
  const text = JSON.stringify(body);
  res.writeHead(status, {
    'Content-Type': 'application/json; charset=utf-8',
    'Content-Length': Buffer.byteLength(text),
  });
  res.end(text);
}
