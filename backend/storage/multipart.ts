import type { IncomingMessage } from 'node:http';
import { HttpError } from '../http/httpError.js';
import { parseObject, readBody } from '../http/respond.js';
import { type GivenMeta, readGivenMeta } from './objectMeta.js';

/** Larger files come in pieces. */
const MAX_BODY = 256 * 1024 * 1024;
const GAP = Buffer.from('\r\n\r\n');

/** A whole upload in one body: metadata as JSON, then the bytes. */
export async function readMultipart(
  req: IncomingMessage,
): Promise<{ given: GivenMeta; name: string | undefined; bytes: Buffer }> {
  const [, quoted, plain] = /boundary=(?:"([^"]+)"|'?([^;']+))/.exec(req.headers['content-type'] ?? '') ?? [];
  const body = await readBody(req, MAX_BODY);
  const mark = Buffer.from(`--${quoted ?? plain}`);
  const first = body.indexOf(mark);
  const second = body.indexOf(mark, first + mark.length);
  const last = body.lastIndexOf(mark);
  if (first < 0 || second <= first || last <= second) throw new HttpError(400, 'Broken multipart body.');
  const part = (from: number, to: number) => {
    const start = body.indexOf(GAP, from);
    if (start < 0 || start > to) throw new HttpError(400, 'Broken multipart body.');
    return {
      head: body.subarray(from, start).toString(),
      content: body.subarray(start + GAP.length, to - 2),
    };
  };
  const meta = parseObject(part(first, second).content.toString('utf8'));
  const { head, content } = part(second, last);
  const given = readGivenMeta(meta);
  given.contentType ??= /content-type:\s*(\S[^\r\n]*)/i.exec(head)?.[1];
  return { given, name: typeof meta.name === 'string' ? meta.name : undefined, bytes: content };
}
