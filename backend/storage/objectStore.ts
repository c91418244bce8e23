import { createHash, randomUUID } from 'node:crypto';
import { createReadStream, mkdirSync } from 'node:fs';
import { open, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Db } from '../db.js';
import { report } from '../report.js';
import { Crc32c } from './crc32c.js';
import { type GivenMeta, mergeMeta, type ObjectMeta } from './objectMeta.js';

interface StoredObject {
  meta: ObjectMeta;
  /** Random, so that no object name ever becomes a path. */
  file: string;
}

export interface Listing {
  prefixes: string[];
  items: ObjectMeta[];
  nextPageToken?: string;
}

const LONGEST_PAGE = 1000;
const LAST_CHARACTER = '\u{10ffff}';

/** Metadata in the database, the bytes of each upload in a file of its own. */
export class ObjectStore {
  private readonly folder: string;
  private readonly find;
  private readonly put;
  private readonly drop;
  private readonly within;
  private lastGeneration = 0;

  constructor(db: Db, dataFolder: string) {
    this.folder = join(dataFolder, 'files');
    mkdirSync(this.folder, { recursive: true, mode: 0o700 });
    this.find = db.prepare('SELECT json FROM objects WHERE bucket = ? AND name = ?');
    this.put = db.prepare('INSERT OR REPLACE INTO objects(bucket, name, json) VALUES(?, ?, ?)');
    this.drop = db.prepare('DELETE FROM objects WHERE bucket = ? AND name = ?');
    this.within = db.prepare(
      'SELECT json FROM objects WHERE bucket = ? AND name >= ? AND name < ? ORDER BY name',
    );
  }

  get(bucket: string, name: string): ObjectMeta | null {
    return this.stored(bucket, name)?.meta ?? null;
  }

  /** Where the bytes of a new upload go. */
  pathOf(file: string): string {
    return join(this.folder, file);
  }

  async write(bucket: string, name: string, given: GivenMeta, bytes: Buffer): Promise<ObjectMeta> {
    const file = randomUUID();
    try {
      await writeFile(this.pathOf(file), bytes, { mode: 0o600 });
      return await this.adopt(bucket, name, given, file);
    } catch (error) {
      await this.removeFile(file);
      throw error;
    }
  }

  /** Makes a finished upload the object of that name. Only then does the former one go. */
  async adopt(bucket: string, name: string, given: GivenMeta, file: string): Promise<ObjectMeta> {
    const sums = await this.measure(file);
    const before = this.stored(bucket, name);
    const now = new Date();
    this.lastGeneration = Math.max(now.getTime() * 1000, this.lastGeneration + 1);
    const { firebaseStorageDownloadTokens, ...custom } = given.metadata ?? {};
    const meta: ObjectMeta = {
      ...given,
      metadata: custom,
      name,
      bucket,
      generation: String(this.lastGeneration),
      metageneration: '1',
      contentType: given.contentType || 'application/octet-stream',
      timeCreated: now.toISOString(),
      updated: now.toISOString(),
      storageClass: 'STANDARD',
      ...sums,
      etag: String(this.lastGeneration),
      downloadTokens: firebaseStorageDownloadTokens ?? randomUUID(),
    };
    this.store({ meta, file });
    // After a restart a client may finish the same upload once more.
    if (before && before.file !== file) await this.removeFile(before.file);
    return meta;
  }

  patch(meta: ObjectMeta, patch: Record<string, unknown>): ObjectMeta {
    const { file } = this.stored(meta.bucket, meta.name)!;
    const changed: ObjectMeta = {
      ...meta,
      contentDisposition: undefined,
      cacheControl: undefined,
      contentLanguage: undefined,
      contentEncoding: undefined,
      ...mergeMeta(meta, patch),
      metageneration: String(Number(meta.metageneration) + 1),
      updated: new Date().toISOString(),
    };
    this.store({ meta: changed, file });
    return changed;
  }

  async remove(bucket: string, name: string): Promise<void> {
    const stored = this.stored(bucket, name);
    this.drop.run(bucket, name);
    if (stored) await this.removeFile(stored.file);
  }

  read({ bucket, name }: ObjectMeta, start: number, end: number) {
    return createReadStream(this.pathOf(this.stored(bucket, name)!.file), { start, end });
  }

  /** Names below a prefix; with a delimiter, deeper ones are gathered as folders. */
  list(bucket: string, query: URLSearchParams): Listing {
    const prefix = query.get('prefix') ?? '';
    const delimiter = query.get('delimiter') ?? '';
    const most = Math.min(Number(query.get('maxResults')) || LONGEST_PAGE, LONGEST_PAGE);
    const prefixes = new Set<string>();
    const items: ObjectMeta[] = [];
    const start = query.get('pageToken') ?? prefix;
    // All at once: rows that are left unread would hold up the database's log.
    for (const { json } of this.within.all(bucket, start, prefix + LAST_CHARACTER) as { json: string }[]) {
      const { meta } = JSON.parse(json) as StoredObject;
      const cut = delimiter ? meta.name.indexOf(delimiter, prefix.length) : -1;
      const folder = cut < 0 ? null : meta.name.slice(0, cut + delimiter.length);
      if (folder && prefixes.has(folder)) continue;
      if (items.length + prefixes.size === most)
        return { prefixes: [...prefixes], items, nextPageToken: meta.name };
      if (folder) prefixes.add(folder);
      else items.push(meta);
    }
    return { prefixes: [...prefixes], items };
  }

  async removeFile(file: string): Promise<void> {
    // A left-over file costs space only; the answer to the caller is right all the same.
    await rm(this.pathOf(file), { force: true }).catch(report);
  }

  private stored(bucket: string, name: string): StoredObject | null {
    const row = this.find.get(bucket, name) as { json: string } | undefined;
    return row ? (JSON.parse(row.json) as StoredObject) : null;
  }

  private store(object: StoredObject): void {
    this.put.run(object.meta.bucket, object.meta.name, JSON.stringify(object));
  }

  /** Also brings the bytes to the disk before anything refers to them. */
  private async measure(file: string): Promise<Pick<ObjectMeta, 'size' | 'md5Hash' | 'crc32c'>> {
    const handle = await open(this.pathOf(file), 'r+');
    try {
      await handle.sync();
      const md5 = createHash('md5');
      const crc = new Crc32c();
      let size = 0;
      for await (const bytes of handle.createReadStream({ autoClose: false }) as AsyncIterable<Buffer>) {
        md5.update(bytes);
        crc.update(bytes);
        size += bytes.length;
      }
      return { size: String(size), md5Hash: md5.digest('base64'), crc32c: crc.digest() };
    } finally {
      await handle.close();
    }
  }
}
