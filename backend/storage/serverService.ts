import type { IncomingMessage, ServerResponse } from 'node:http';
import { HttpError } from '../http/httpError.js';
import { json, readJson } from '../http/respond.js';
import { sendBytes } from './download.js';
import { readMultipart } from './multipart.js';
import { checkObjectName, type ObjectMeta, readGivenMeta } from './objectMeta.js';
import type { ObjectStore } from './objectStore.js';
import type { SignedLinks } from './signedLinks.js';
import type { Uploads } from './uploads.js';

/** The same files as the server library asks for them. It has full rights. */
export class ServerStorageService {
  constructor(
    private readonly objects: ObjectStore,
    private readonly uploads: Uploads,
    private readonly links: SignedLinks,
  ) {}

  /** Anybody who has the link reads this one file, until the link ends, and under the type and name that it gives. */
  async serveLink(req: IncomingMessage, res: ServerResponse, address: URL): Promise<void> {
    this.links.check(req, address);
    const [bucket, ...name] = address.pathname.slice(1).split('/').map(decodeURIComponent);
    const { contentType, contentDisposition, ...meta } = this.find(bucket!, name.join('/'));
    const asked = (header: string) => address.searchParams.get(`response-content-${header}`);
    const shown = {
      contentType: asked('type') ?? contentType,
      contentDisposition: asked('disposition') ?? contentDisposition,
    };
    await sendBytes(this.objects, { ...meta, ...shown }, req, res);
  }

  async serve(req: IncomingMessage, res: ServerResponse, { pathname, searchParams }: URL): Promise<void> {
    const [, encodedBucket, encodedName] = /\/b\/([^/]+)\/o(?:\/(.+))?$/.exec(pathname) ?? [];
    if (!encodedBucket) throw new HttpError(404, 'Not Found');
    const bucket = decodeURIComponent(encodedBucket);
    if (pathname.startsWith('/upload/')) return this.upload(req, res, bucket, searchParams);
    if (!encodedName) {
      const { items, ...rest } = this.objects.list(bucket, searchParams);
      return json(res, 200, { kind: 'storage#objects', ...rest, items: items.map(view) });
    }
    const name = decodeURIComponent(encodedName);
    const meta = this.find(bucket, name);
    if (req.method === 'DELETE') {
      await this.objects.remove(bucket, name);
      res.writeHead(204).end();
      return;
    }
    if (req.method === 'PATCH') return json(res, 200, view(this.objects.patch(meta, await readJson(req))));
    if (searchParams.get('alt') === 'media') return sendBytes(this.objects, meta, req, res);
    json(res, 200, view(meta));
  }

  private find(bucket: string, name: string): ObjectMeta {
    const meta = this.objects.get(bucket, name);
    if (!meta) throw new HttpError(404, `No such object: ${bucket}/${name}`);
    return meta;
  }

  private async upload(
    req: IncomingMessage,
    res: ServerResponse,
    bucket: string,
    query: URLSearchParams,
  ): Promise<void> {
    const uploadId = query.get('upload_id');
    if (uploadId) return this.goOn(req, res, uploadId);
    if (query.get('uploadType') !== 'resumable') {
      const { given, name, bytes } = await readMultipart(req);
      const target = checkObjectName(query.get('name') ?? name);
      return json(res, 200, view(await this.objects.write(bucket, target, given, bytes)));
    }
    const id = await this.uploads.begin({
      bucket,
      name: checkObjectName(query.get('name')),
      given: readGivenMeta({ contentType: req.headers['x-upload-content-type'], ...(await readJson(req)) }),
      announced: Number.MAX_SAFE_INTEGER,
    });
    const address = `http://${req.headers.host}/upload/storage/v1/b/${encodeURIComponent(bucket)}/o`;
    res.writeHead(200, { Location: `${address}?uploadType=resumable&upload_id=${id}` }).end();
  }

  /** The whole file, or its rest: after a broken line the library first asks with an open range what has arrived. */
  private async goOn(req: IncomingMessage, res: ServerResponse, id: string): Promise<void> {
    const range = req.headers['content-range'] ?? '';
    const { received, finished } = await this.uploads.state(id);
    if (range.startsWith('bytes */') && !finished) {
      res.writeHead(308, received ? { Range: `bytes=0-${received - 1}` } : {}).end();
      return;
    }
    const start = /^bytes (\d+)-/.exec(range)?.[1];
    await this.uploads.append(id, start === undefined ? undefined : Number(start), req);
    json(res, 200, view(await this.uploads.finish(id)));
  }
}

const view = (meta: ObjectMeta) => ({
  kind: 'storage#object',
  id: `${meta.bucket}/${meta.name}/${meta.generation}`,
  ...meta,
  metadata: { ...meta.metadata, firebaseStorageDownloadTokens: meta.downloadTokens },
});
