import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { json, readBody } from '../http/respond.js';
import { wire } from '../http/wire.js';
import { type Meta, multipart, type Storage } from './service.js';

/** The address family the server library uses; same objects as the browser's. */
export class StorageJson {
  private uploads = new Map<string, { bucket: string; meta: any }>();
  constructor(private store: Storage) {}
  async handle(req: IncomingMessage, res: ServerResponse, url: URL): Promise<void> {
    wire('storage-json', { method: req.method, url: req.url, type: req.headers['content-type'] });
    const m = /\/b\/([^/]+)(?:\/o(?:\/(.+))?)?$/.exec(url.pathname);
    const [bucket, name] = [decodeURIComponent(m![1]), m![2] && decodeURIComponent(m![2])];
    const q = url.searchParams;
    if (url.pathname.startsWith('/upload/')) {
      const session = q.get('upload_id');
      if (session) {
        const u = this.uploads.get(session)!;
        this.uploads.delete(session);
        return json(res, 200, view(this.store.put(u.bucket, u.meta.name, u.meta, await readBody(req))));
      }
      const body = await readBody(req);
      if (q.get('uploadType') === 'resumable') {
        const id = randomUUID();
        this.uploads.set(id, {
          bucket,
          meta: { ...JSON.parse(body.toString() || '{}'), name: q.get('name') },
        });
        res
          .writeHead(200, {
            Location: `http://${req.headers.host}/upload/storage/v1/b/${bucket}/o?uploadType=resumable&upload_id=${id}`,
          })
          .end();
        return;
      }
      const { meta, bytes } = multipart(body, req.headers['content-type']!);
      return json(res, 200, view(this.store.put(bucket, q.get('name') ?? meta.name, meta, bytes)));
    }
    if (!name) {
      const l = this.store.list(bucket, q);
      return json(res, 200, {
        kind: 'storage#objects',
        prefixes: l.prefixes,
        items: l.items.map((i) => view(this.store.get(bucket, i.name)!)),
        nextPageToken: l.nextPageToken,
      });
    }
    const o = this.store.get(bucket, name);
    if (!o)
      return json(res, 404, {
        error: {
          code: 404,
          message: `No such object: ${bucket}/${name}`,
          errors: [{ message: 'Not Found', reason: 'notFound' }],
        },
      });
    if (req.method === 'DELETE') {
      this.store.remove(o);
      res.writeHead(204).end();
      return;
    }
    if (req.method === 'PATCH')
      return json(res, 200, view(this.store.patch(o, JSON.parse((await readBody(req)).toString()))));
    return q.get('alt') === 'media' ? this.store.media(req, res, o) : json(res, 200, view(o));
  }
}
const view = (m: Meta) => ({
  kind: 'storage#object',
  id: `${m.bucket}/${m.name}/${m.generation}`,
  ...m,
  metadata: { ...m.metadata, firebaseStorageDownloadTokens: m.downloadTokens },
});
