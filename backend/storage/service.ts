import { createHash, randomUUID } from 'node:crypto';
import {
  appendFileSync,
  createReadStream,
  existsSync,
  mkdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import type { Db } from '../db.js';
import type { Caller } from '../firestore/service.js';
import { json, readBody } from '../http/respond.js';
import { wire } from '../http/wire.js';
import type { MayStore } from '../rules/storageGuard.js';
import { crc32c } from './crc32c.js';

export interface Meta {
  name: string;
  bucket: string;
  generation: string;
  metageneration: string;
  contentType: string;
  timeCreated: string;
  updated: string;
  storageClass: string;
  size: string;
  md5Hash: string;
  contentEncoding: string;
  contentDisposition?: string;
  cacheControl?: string;
  contentLanguage?: string;
  crc32c?: string;
  etag: string;
  downloadTokens: string;
  metadata?: Record<string, string>;
}
const WRITABLE = [
  'contentType',
  'contentEncoding',
  'contentDisposition',
  'cacheControl',
  'contentLanguage',
  'metadata',
] as const;

/** Metadata in SQLite, bytes in one file per object and generation. */
export class Storage {
  private dir: string;
  private uploads = new Map<
    string,
    { bucket: string; name: string; meta: any; size: number; file: string }
  >();
  constructor(
    private db: Db,
    dir: string,
    private may: MayStore,
    private caller: (a?: string) => Caller,
  ) {
    this.dir = join(dir, 'blobs');
    mkdirSync(this.dir, { recursive: true });
  }
  private file(m: { bucket: string; name: string; generation: string }) {
    return join(this.dir, createHash('sha1').update(`${m.bucket}/${m.name}#${m.generation}`).digest('hex'));
  }
  get(bucket: string, name: string): Meta | null {
    const r = this.db.prepare('SELECT json FROM objects WHERE bucket=? AND name=?').get(bucket, name) as
      | { json: string }
      | undefined;
    return r ? JSON.parse(r.json) : null;
  }
  private save(m: Meta) {
    this.db
      .prepare('INSERT OR REPLACE INTO objects(bucket, name, json) VALUES(?,?,?)')
      .run(m.bucket, m.name, JSON.stringify(m));
  }

  private finish(bucket: string, name: string, meta: any, file: string): Meta {
    const old = this.get(bucket, name);
    const now = new Date().toISOString(),
      generation = String(Date.now() * 1000);
    const bytes = readFileSync(file);
    const m: Meta = {
      name,
      bucket,
      generation,
      metageneration: '1',
      contentType: meta.contentType || 'application/octet-stream',
      timeCreated: now,
      updated: now,
      storageClass: 'STANDARD',
      size: String(bytes.length),
      md5Hash: createHash('md5').update(bytes).digest('base64'),
      crc32c: crc32c(bytes),
      contentEncoding: meta.contentEncoding ?? 'identity',
      contentDisposition:
        meta.contentDisposition ?? `inline; filename*=utf-8''${encodeURIComponent(name.split('/').at(-1)!)}`,
      cacheControl: meta.cacheControl,
      contentLanguage: meta.contentLanguage,
      etag: generation,
      downloadTokens: randomUUID(),
      metadata: meta.metadata,
    };
    renameSync(file, this.file(m));
    this.save(m);
    if (old) rmSync(this.file(old), { force: true });
    return m;
  }

  async handle(req: IncomingMessage, res: ServerResponse, url: URL): Promise<void> {
    const [, , , bucket, , ...rest] = url.pathname.split('/'); // /v0/b/{bucket}/o/{name}
    const name = decodeURIComponent(rest.join('/'));
    wire('storage', {
      method: req.method,
      url: req.url,
      headers: Object.fromEntries(
        Object.entries(req.headers).filter(
          ([k]) => k.startsWith('x-goog') || k === 'authorization' || k === 'content-type',
        ),
      ),
    });
    const answer = (m: unknown) => {
      wire('storage-answer', m);
      json(res, 200, m);
    };
    const who = this.caller(req.headers.authorization);
    const refuse = () => json(res, 403, { error: { code: 403, message: 'Permission denied.' } });
    const mayPut = (target: string, meta: any, size: number) => {
      const old = this.get(bucket, target);
      return this.may(who, old ? 'update' : 'create', bucket, target, old, {
        size,
        contentType: meta.contentType,
        metadata: meta.metadata,
      });
    };
    const missing = () =>
      json(res, 404, { error: { code: 404, message: 'Not Found.', status: 'GET_OBJECT' } });
    if (req.method === 'POST' && url.searchParams.get('upload_id'))
      return this.chunk(req, res, url.searchParams.get('upload_id')!);
    if (req.method === 'POST' && !name) {
      const target = url.searchParams.get('name')!;
      if (req.headers['x-goog-upload-protocol'] === 'resumable') {
        const id = randomUUID(),
          file = join(this.dir, `upload-${id}`);
        const meta = JSON.parse((await readBody(req)).toString() || '{}');
        meta.contentType ??= req.headers['x-goog-upload-header-content-type'];
        if (!mayPut(target, meta, Number(req.headers['x-goog-upload-header-content-length'] ?? 0)))
          return refuse();
        writeFileSync(file, '');
        this.uploads.set(id, { bucket, name: target, meta, size: 0, file });
        res.setHeader('X-Goog-Upload-Status', 'active');
        res.setHeader(
          'X-Goog-Upload-URL',
          `http://${req.headers.host}/v0/b/${bucket}/o?name=${encodeURIComponent(target)}&upload_id=${id}&upload_protocol=resumable`,
        );
        res.setHeader('X-Goog-Upload-Chunk-Granularity', '262144');
        return json(res, 200, {});
      }
      const { meta, bytes } = multipart(await readBody(req), req.headers['content-type'] ?? '');
      return mayPut(target, meta, bytes.length) ? answer(this.put(bucket, target, meta, bytes)) : refuse();
    }
    if (!name)
      return this.may(who, 'list', bucket, url.searchParams.get('prefix') ?? '', null, null)
        ? answer(this.list(bucket, url.searchParams))
        : refuse();
    const m = this.get(bucket, name);
    // A download address carries its own right; everything else asks the rules, also about what does not exist.
    const method = req.method === 'DELETE' ? 'delete' : req.method === 'PATCH' ? 'update' : 'get';
    if (
      !(method === 'get' && m && url.searchParams.get('token') === m.downloadTokens) &&
      !this.may(
        who,
        method,
        bucket,
        name,
        m,
        method === 'update' && m ? { ...m, size: Number(m.size) } : null,
      )
    )
      return refuse();
    if (!m) return missing();
    if (req.method === 'DELETE') {
      this.remove(m);
      res.writeHead(204).end();
      return;
    }
    if (req.method === 'PATCH') return answer(this.patch(m, JSON.parse((await readBody(req)).toString())));
    if (url.searchParams.get('alt') !== 'media') return answer(m);
    return this.media(req, res, m);
  }
  remove(m: Meta) {
    this.db.prepare('DELETE FROM objects WHERE bucket=? AND name=?').run(m.bucket, m.name);
    rmSync(this.file(m), { force: true });
  }
  put(bucket: string, name: string, meta: any, bytes: Buffer): Meta {
    const file = join(this.dir, `upload-${randomUUID()}`);
    writeFileSync(file, bytes);
    return this.finish(bucket, name, meta, file);
  }
  patch(m: Meta, b: any): Meta {
    for (const k of WRITABLE)
      if (k in b)
        (m as any)[k] =
          k === 'metadata' && b[k]
            ? Object.fromEntries(Object.entries({ ...m.metadata, ...b[k] }).filter(([, v]) => v !== null))
            : (b[k] ?? undefined);
    m.metageneration = String(Number(m.metageneration) + 1);
    m.updated = new Date().toISOString();
    this.save(m);
    return m;
  }

  private async chunk(req: IncomingMessage, res: ServerResponse, id: string) {
    const u = this.uploads.get(id);
    if (!u) return json(res, 404, { error: { code: 404, message: 'upload not found' } });
    const command = String(req.headers['x-goog-upload-command'] ?? '');
    if (command.includes('upload')) {
      const body = await readBody(req);
      const offset = Number(req.headers['x-goog-upload-offset'] ?? u.size);
      if (offset !== u.size)
        return json(res, 400, { error: { code: 400, message: `expected offset ${u.size}` } });
      appendFileSync(u.file, body);
      u.size += body.length;
    }
    res.setHeader('X-Goog-Upload-Size-Received', String(u.size));
    if (command.includes('finalize')) {
      this.uploads.delete(id);
      res.setHeader('X-Goog-Upload-Status', 'final');
      return json(res, 200, this.finish(u.bucket, u.name, u.meta, u.file));
    }
    if (command === 'cancel') {
      this.uploads.delete(id);
      rmSync(u.file, { force: true });
    }
    res.setHeader('X-Goog-Upload-Status', command === 'cancel' ? 'cancelled' : 'active');
    res.writeHead(200).end();
  }
  list(bucket: string, q: URLSearchParams) {
    const prefix = q.get('prefix') ?? '',
      delimiter = q.get('delimiter') ?? '',
      max = Number(q.get('maxResults') ?? 1000),
      from = q.get('pageToken');
    const prefixes = new Set<string>(),
      items: { name: string; bucket: string }[] = [];
    let nextPageToken: string | undefined;
    for (const { name } of this.db
      .prepare('SELECT name FROM objects WHERE bucket=? AND name>=? ORDER BY name')
      .all(bucket, from ?? prefix) as { name: string }[]) {
      if (!name.startsWith(prefix)) break;
      const cut = delimiter ? name.indexOf(delimiter, prefix.length) : -1;
      const folder = cut >= 0 ? name.slice(0, cut + 1) : null;
      if (folder && prefixes.has(folder)) continue;
      if (items.length + prefixes.size >= max) {
        nextPageToken = name;
        break;
      }
      if (folder) prefixes.add(folder);
      else items.push({ name, bucket });
    }
    return { prefixes: [...prefixes], items, ...(nextPageToken && { nextPageToken }) };
  }
  media(req: IncomingMessage, res: ServerResponse, m: Meta) {
    const file = this.file(m),
      size = Number(m.size);
    if (!existsSync(file)) return json(res, 404, { error: { code: 404, message: 'Not Found.' } });
    res.setHeader('Content-Type', m.contentType);
    res.setHeader('Content-Disposition', m.contentDisposition ?? 'inline');
    res.setHeader('Cache-Control', m.cacheControl ?? 'private, max-age=0');
    res.setHeader('Accept-Ranges', 'bytes');
    res.setHeader('ETag', m.etag);
    const range = /^bytes=(\d*)-(\d*)$/.exec(req.headers.range ?? '');
    const start = range ? (range[1] ? Number(range[1]) : Math.max(0, size - Number(range[2]))) : 0;
    const end = range && range[1] && range[2] ? Math.min(Number(range[2]), size - 1) : size - 1;
    if (range && size) res.setHeader('Content-Range', `bytes ${start}-${end}/${size}`);
    res.writeHead(range && size ? 206 : 200, { 'Content-Length': size ? end - start + 1 : 0 });
    if (req.method === 'HEAD' || !size) {
      res.end();
      return;
    }
    createReadStream(file, { start, end }).pipe(res);
  }
}

export function multipart(body: Buffer, type: string): { meta: any; bytes: Buffer } {
  const boundary = /boundary=([^;]+)/.exec(type)![1].replace(/^["']|["']$/g, '');
  const mark = Buffer.from(`--${boundary}`),
    gap = Buffer.from('\r\n\r\n');
  const at1 = body.indexOf(mark),
    at2 = body.indexOf(mark, at1 + mark.length),
    at3 = body.lastIndexOf(mark);
  const part = (from: number, to: number) => body.subarray(body.indexOf(gap, from) + 4, to - 2);
  const meta = JSON.parse(part(at1, at2).toString('utf8'));
  const head = body.subarray(at2, body.indexOf(gap, at2)).toString();
  meta.contentType ??= /content-type:\s*(\S+)/i.exec(head)?.[1];
  return { meta, bytes: part(at2, at3) };
}
