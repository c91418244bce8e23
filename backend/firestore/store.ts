import { EventEmitter } from 'node:events';
import type { Db } from '../db.js';
import type { Change, Doc } from './types.js';

export const parentOf = (name: string) => name.slice(0, name.lastIndexOf('/'));
export const idOf = (name: string) => name.slice(name.lastIndexOf('/') + 1);

/** All documents in memory, by collection; SQLite behind it, written in the same turn. */
export class DocStore extends EventEmitter {
  private byCollection = new Map<string, Map<string, Doc>>();
  private groups = new Map<string, Set<string>>();
  private dead = new Map<string, number>();
  private last: number;
  private put;
  private setMeta;

  constructor(private db: Db) {
    super();
    this.setMaxListeners(0);
    this.put = db.prepare(
      'INSERT INTO docs(name, fields, created, updated) VALUES(?,?,?,?) ON CONFLICT(name) DO UPDATE SET fields=excluded.fields, created=excluded.created, updated=excluded.updated',
    );
    this.setMeta = db.prepare(
      "INSERT INTO meta(key, value) VALUES('version', ?) ON CONFLICT(key) DO UPDATE SET value=excluded.value",
    );
    const row = db.prepare("SELECT value FROM meta WHERE key='version'").get() as
      | { value: string }
      | undefined;
    this.last = row ? Number(row.value) : Date.now() * 1000;
    if (!row) this.setMeta.run(String(this.last));
    for (const r of db.prepare('SELECT * FROM docs').iterate() as Iterable<{
      name: string;
      fields: string | null;
      created: number;
      updated: number;
    }>) {
      if (r.fields === null) this.dead.set(r.name, r.updated);
      else this.place({ name: r.name, fields: JSON.parse(r.fields), created: r.created, updated: r.updated });
    }
  }

  /**
   * Clients ignore snapshots older than the newest they saw, so a version may only be shown once it is on disk:
   * the next one becomes the present one in commit(), also when a commit changes nothing.
   */
  nextVersion(): number {
    return Math.max(Date.now() * 1000, this.last + 1);
  }
  get version(): number {
    return this.last;
  }

  get(name: string): Doc | null {
    return this.byCollection.get(parentOf(name))?.get(name) ?? null;
  }
  collection(path: string): Iterable<Doc> {
    return this.byCollection.get(path)?.values() ?? [];
  }
  *group(root: string, id: string): Iterable<Doc> {
    for (const path of this.groups.get(id) ?? [])
      if (path.startsWith(root + '/')) yield* this.byCollection.get(path)!.values();
  }
  *changedSince(version: number): Iterable<{ name: string; doc: Doc | null; version: number }> {
    for (const docs of this.byCollection.values())
      for (const doc of docs.values())
        if (doc.updated > version) yield { name: doc.name, doc, version: doc.updated };
    for (const [name, at] of this.dead) if (at > version) yield { name, doc: null, version: at };
  }
  deletedAt(name: string): number | undefined {
    return this.dead.get(name);
  }
  collectionIds(parent: string): string[] {
    const ids = new Set<string>();
    for (const [path, docs] of this.byCollection)
      if (docs.size && path.startsWith(parent + '/')) ids.add(path.slice(parent.length + 1).split('/')[0]);
    return [...ids].sort();
  }

  commit(changes: Change[], version: number): void {
    this.db.transaction(() => {
      for (const c of changes)
        this.put.run(c.name, c.after ? JSON.stringify(c.after.fields) : null, c.after?.created ?? 0, version);
      this.setMeta.run(String(version));
    })();
    this.last = version;
    for (const c of changes) {
      if (c.after) {
        this.place(c.after);
        this.dead.delete(c.name);
      } else {
        this.byCollection.get(parentOf(c.name))?.delete(c.name);
        this.dead.set(c.name, version);
      }
    }
    if (changes.length) this.emit('commit', changes, version);
  }

  private place(doc: Doc): void {
    const path = parentOf(doc.name);
    let docs = this.byCollection.get(path);
    if (!docs) {
      this.byCollection.set(path, (docs = new Map()));
      const id = idOf(path);
      this.groups.set(id, (this.groups.get(id) ?? new Set()).add(path));
    }
    docs.set(doc.name, doc);
  }
}
