import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Caller } from '../firestore/access.js';
import { HttpError } from '../http/httpError.js';
import { json, readJson } from '../http/respond.js';
import type { MayStore } from '../rules/storageGuard.js';
import { sendBytes } from './download.js';
import { readMultipart } from './multipart.js';
import { checkObjectName, type GivenMeta, mergeMeta, type ObjectMeta, readGivenMeta } from './objectMeta.js';
import type { ObjectStore } from './objectStore.js';
import type { Uploads } from './uploads.js';

interface Request {
  req: IncomingMessage;
  res: ServerResponse;
  query: URLSearchParams;
  bucket: string;
  who: Caller;
}

/** Files as the browser's client library asks for them: /v0/b/{bucket}/o/{name}. Every step asks the rules. */
export class StorageService {
  constructor(
    private readonly objects: ObjectStore,
    private readonly uploads: Uploads,
    private readonly may: MayStore,
    private readonly caller: (authorization: string | undefined) => Caller,
  ) {}

  async serve(req: IncomingMessage, res: ServerResponse, { pathname, searchParams }: URL): Promise<void> {
    const [, bucket = '', encoded = ''] = /^\/v0\/b\/([^/]+)\/o(?:\/(.*))?$/.exec(pathname) ?? [];
    if (!bucket) throw new HttpError(404, 'Not Found.');
    const who = this.caller(req.headers.authorization);
    const request = { req, res, query: searchParams, bucket: decodeURIComponent(bucket), who };
    if (encoded) return this.serveObject(request, checkObjectName(decodeURIComponent(encoded)));
    if (req.method !== 'POST') return this.list(request);
    const uploadId = searchParams.get('upload_id');
    if (uploadId) return this.goOn(request, uploadId);
    const name = checkObjectName(searchParams.get('name'));
    if (req.headers['x-goog-upload-protocol'] === 'resumable') return this.begin(request, name);
    const { given, bytes } = await readMultipart(req);
    this.checkUpload(request, name, given, bytes.length);
    json(res, 200, await this.objects.write(request.bucket, name, given, bytes));
  }

  private async serveObject(request: Request, name: string): Promise<void> {
    const { req, res, query, bucket, who } = request;
    const meta = this.objects.get(bucket, name);
    if (req.method === 'PATCH') {
      const patch = await readJson(req);
      const after = meta && { ...mergeMeta(meta, patch), size: Number(meta.size) };
      if (!this.may(who, 'update', bucket, name, meta, after)) throw denied();
      return json(res, 200, this.objects.patch(found(meta), patch));
    }
    if (req.method === 'DELETE') {
      if (!this.may(who, 'delete', bucket, name, meta, null)) throw denied();
      await this.objects.remove(bucket, found(meta).name);
      res.writeHead(204).end();
      return;
    }
    // A download address carries its own right; everything else asks the rules, also about what does not exist.
    const token = query.get('token');
    const invited = !!token && !!meta?.downloadTokens.split(',').includes(token);
    if (!invited && !this.may(who, 'get', bucket, name, meta, null)) throw denied();
    if (query.get('alt') === 'media') return sendBytes(this.objects, found(meta), req, res);
    json(res, 200, found(meta));
  }

  private list({ res, query, bucket, who }: Request): void {
    if (!this.may(who, 'list', bucket, query.get('prefix') ?? '', null, null)) throw denied();
    const { items, ...rest } = this.objects.list(bucket, query);
    json(res, 200, { ...rest, items: items.map(({ name }) => ({ name, bucket })) });
  }

  private async begin(request: Request, name: string): Promise<void> {
    const { req, res, bucket } = request;
    const header = (key: string) => req.headers[`x-goog-upload-header-content-${key}`]?.toString();
    const given = readGivenMeta({ contentType: header('type'), ...(await readJson(req)) });
    const announced = Number(header('length') ?? 0);
    this.checkUpload(request, name, given, announced);
    const id = await this.uploads.begin({ bucket, name, given, announced });
    const query = new URLSearchParams({ name, upload_id: id, upload_protocol: 'resumable' });
    res.setHeader('X-Goog-Upload-Status', 'active');
    res.setHeader(
      'X-Goog-Upload-URL',
      `http://${req.headers.host}/v0/b/${encodeURIComponent(bucket)}/o?${query}`,
    );
    res.setHeader('X-Goog-Upload-Chunk-Granularity', '262144');
    json(res, 200, {});
  }

  /** The address of an upload is known to its uploader only, who was checked at the start. */
  private async goOn({ req, res }: Request, id: string): Promise<void> {
    const commands = String(req.headers['x-goog-upload-command'] ?? '').split(/,\s*/);
    if (commands.includes('cancel')) {
      await this.uploads.cancel(id);
      res.writeHead(200, { 'X-Goog-Upload-Status': 'cancelled' }).end();
      return;
    }
    const offset = req.headers['x-goog-upload-offset'];
    if (commands.includes('upload'))
      await this.uploads.append(id, offset === undefined ? undefined : Number(offset), req);
    const meta = commands.includes('finalize') ? await this.uploads.finish(id) : {};
    const { received, finished } = await this.uploads.state(id);
    res.setHeader('X-Goog-Upload-Size-Received', String(received));
    res.setHeader('X-Goog-Upload-Status', finished ? 'final' : 'active');
    json(res, 200, meta);
  }

  private checkUpload({ bucket, who }: Request, name: string, given: GivenMeta, size: number): void {
    const before = this.objects.get(bucket, name);
    if (!this.may(who, before ? 'update' : 'create', bucket, name, before, { ...given, size }))
      throw denied();
  }
}

const denied = () => new HttpError(403, 'Permission denied.');

function found(meta: ObjectMeta | null): ObjectMeta {
  if (!meta) throw new HttpError(404, 'Not Found.');
  return meta;
}
