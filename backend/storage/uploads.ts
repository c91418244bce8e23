import { randomUUID } from 'node:crypto';
import { open, stat, writeFile } from 'node:fs/promises';
import type { IncomingMessage } from 'node:http';
import type { Db } from '../db.js';
import { HttpError } from '../http/httpError.js';
import { report } from '../report.js';
import type { GivenMeta, ObjectMeta } from './objectMeta.js';
import type { ObjectStore } from './objectStore.js';

const KEPT_MS = 7 * 24 * 60 * 60_000;

export interface Upload {
  bucket: string;
  name: string;
  given: GivenMeta;
  /** The size that the rules were asked about; more than that is refused. */
  announced: number;
}

type UploadError = Partial<HttpError & NodeJS.ErrnoException>;
/** After a broken line the client goes on; what is too long or finds no room can only be given up. */
const isHopeless = ({ status, code }: UploadError) => status === 413 || code === 'ENOSPC';

/** Uploads that come in pieces. They outlive a restart: a client goes on where it was. */
export class Uploads {
  private readonly insert;
  private readonly find;
  private readonly setFinished;
  private readonly drop;
  private readonly startedBefore;
  private readonly busy = new Set<string>();

  constructor(
    db: Db,
    private readonly objects: ObjectStore,
  ) {
    db.exec(`CREATE TABLE IF NOT EXISTS uploads (
      id TEXT PRIMARY KEY, json TEXT NOT NULL, started INTEGER NOT NULL, finished INTEGER NOT NULL DEFAULT 0)`);
    this.insert = db.prepare('INSERT INTO uploads(id, json, started) VALUES(?, ?, ?)');
    this.find = db.prepare('SELECT json, finished FROM uploads WHERE id = ?');
    this.setFinished = db.prepare('UPDATE uploads SET finished = 1 WHERE id = ?');
    this.drop = db.prepare('DELETE FROM uploads WHERE id = ?');
    this.startedBefore = db.prepare('SELECT id FROM uploads WHERE started < ?');
    this.dropAbandoned();
  }

  async begin(upload: Upload): Promise<string> {
    this.dropAbandoned();
    const id = randomUUID();
    this.insert.run(id, JSON.stringify(upload), Date.now()); // first: a file without a row would stay for ever
    await writeFile(this.objects.pathOf(id), '', { mode: 0o600 });
    return id;
  }

  /** A client whose last answer was lost asks whether its upload is complete. */
  async state(id: string): Promise<{ received: number; finished: boolean }> {
    const { upload, finished } = this.get(id);
    if (finished) return { received: upload.announced, finished };
    return { received: (await stat(this.objects.pathOf(id))).size, finished };
  }

  /**
   * Adds a piece. A client that got no answer sends the same piece again, although a part or all of it has arrived:
   * only the rest counts.
   */
  async append(id: string, offset: number | undefined, body: IncomingMessage): Promise<void> {
    const { upload, finished } = this.get(id);
    if (finished) return;
    // The broken connection of the last try may not be noticed yet: the client asks again.
    if (this.busy.has(id)) throw new HttpError(503, 'Another piece of this upload is still arriving.');
    this.busy.add(id);
    try {
      await this.receive(id, upload.announced, offset, body);
    } catch (error) {
      if (isHopeless(error as UploadError)) await this.cancel(id);
      throw error;
    } finally {
      this.busy.delete(id);
    }
  }

  /** A client that gives up does not say so. */
  private dropAbandoned(): void {
    const old = this.startedBefore.all(Date.now() - KEPT_MS) as { id: string }[];
    for (const { id } of old) this.cancel(id).catch(report);
  }

  private async receive(
    id: string,
    announced: number,
    offset: number | undefined,
    body: IncomingMessage,
  ): Promise<void> {
    const file = await open(this.objects.pathOf(id), 'a');
    try {
      let { size } = await file.stat();
      let known = size - (offset ?? size);
      if (!(known >= 0)) throw new HttpError(400, `The next byte is number ${size}.`);
      for await (const piece of body.iterator({ destroyOnReturn: false }) as AsyncIterable<Buffer>) {
        const bytes = piece.subarray(known);
        known -= piece.length - bytes.length;
        size += bytes.length;
        if (size > announced) throw new HttpError(413, `This upload was announced with ${announced} bytes.`);
        await file.appendFile(bytes); // write() may take only a part when the disk fills up
      }
    } finally {
      await file.close();
    }
  }

  /** Asked once more, because the answer was lost, it gives what has become of the file. */
  async finish(id: string): Promise<ObjectMeta> {
    const { upload, finished } = this.get(id);
    const { bucket, name, given } = upload;
    const meta = finished
      ? this.objects.get(bucket, name)
      : await this.objects.adopt(bucket, name, given, id);
    if (!meta) throw new HttpError(404, 'This file has been deleted.');
    this.setFinished.run(id);
    return meta;
  }

  async cancel(id: string): Promise<void> {
    const { finished } = this.get(id);
    if (!finished) await this.objects.removeFile(id); // a finished one has become the object's own file
    this.drop.run(id); // afterwards: on a full disk there is room for it only now
  }

  private get(id: string): { upload: Upload; finished: boolean } {
    const row = this.find.get(id) as { json: string; finished: number } | undefined;
    if (!row) throw new HttpError(404, 'This upload does not exist any more.');
    return { upload: JSON.parse(row.json) as Upload, finished: row.finished === 1 };
  }
}
