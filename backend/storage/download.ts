import type { IncomingMessage, ServerResponse } from 'node:http';
import { pipeline } from 'node:stream/promises';
import { HttpError } from '../http/httpError.js';
import type { ObjectMeta } from './objectMeta.js';
import type { ObjectStore } from './objectStore.js';

/** Types that a browser shows without running anything in them; all others are saved instead of opened. */
const SHOWN =
  /^(image\/(png|jpeg|gif|webp|avif|bmp)|audio\/[\w.+-]+|video\/[\w.+-]+|text\/plain|application\/pdf)$/;
const TYPE = /^[\w.+-]+\/[\w.+-]+(\s*;[\x20-\x7e]*)?$/;
const HEADER_TEXT = /^[\x20-\x7e]*$/;

/** Sends the bytes so that nothing in an uploaded file can act for the person who opens it. */
export async function sendBytes(
  objects: ObjectStore,
  meta: ObjectMeta,
  req: IncomingMessage,
  res: ServerResponse,
): Promise<void> {
  const size = Number(meta.size);
  const range = readRange(req.headers.range, size);
  for (const [name, value] of Object.entries(safeHeaders(meta))) res.setHeader(name, value);
  if (range) res.setHeader('Content-Range', `bytes ${range.start}-${range.end}/${size}`);
  const { start, end } = range ?? { start: 0, end: size - 1 };
  res.writeHead(range ? 206 : 200, { 'Content-Length': end - start + 1 });
  if (req.method === 'HEAD' || size === 0) {
    res.end();
    return;
  }
  await pipeline(objects.read(meta, start, end), res).catch((error: NodeJS.ErrnoException) => {
    if (error.code !== 'ERR_STREAM_PREMATURE_CLOSE') throw error; // the reader has seen enough
  });
}

function safeHeaders(meta: ObjectMeta): Record<string, string> {
  const type = TYPE.test(meta.contentType) ? meta.contentType : 'application/octet-stream';
  const kind = type.split(';')[0]!.trim().toLowerCase();
  return {
    'Content-Type': type,
    'X-Content-Type-Options': 'nosniff',
    'Content-Disposition': disposition(meta, SHOWN.test(kind)),
    // Browsers refuse to show a PDF in a sandbox; their viewer runs nothing of it in this origin.
    ...(kind !== 'application/pdf' && {
      'Content-Security-Policy': "sandbox; default-src 'none'; style-src 'unsafe-inline'; img-src data:",
    }),
    'Cross-Origin-Resource-Policy': 'cross-origin',
    'Cache-Control':
      meta.cacheControl && HEADER_TEXT.test(meta.cacheControl) ? meta.cacheControl : 'private, max-age=0',
    'Accept-Ranges': 'bytes',
    ETag: `"${meta.etag}"`,
  };
}

function disposition({ contentDisposition = '', name }: ObjectMeta, mayBeShown: boolean): string {
  const [wanted = '', ...details] = (HEADER_TEXT.test(contentDisposition) ? contentDisposition : '').split(
    ';',
  );
  const kind = mayBeShown && wanted.trim().toLowerCase() !== 'attachment' ? 'inline' : 'attachment';
  const fileName = encodeURIComponent(name.split('/').at(-1)!);
  return `${kind};${details.length ? details.join(';') : ` filename*=utf-8''${fileName}`}`;
}

function readRange(header: string | undefined, size: number): { start: number; end: number } | null {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? [];
  if (!from && !to) return null;
  const start = from ? Number(from) : Math.max(0, size - Number(to));
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  if (start > end) throw new HttpError(416, 'This range lies outside of the file.');
  return { start, end };
}
