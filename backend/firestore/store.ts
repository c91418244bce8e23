import { type Db, damagedData } from '../db.js';
import { idOf, parentOf } from './documentName.js';
import { asRpcError, RpcError } from './rpcError.js';
import type { Change, Doc, Fields } from './types.js';

const DAY = 86_400_000_000;
/** How long a client may stay away and still be told only what changed. */
const KEEP_DELETED = 30 * DAY;

interface Collection {
  docs: Map<string, Doc>;
  /** When the documents that are gone were deleted: a client that comes back must be told. */
  deleted: Map<string, number>;
}

/** The documents that a query looks at. Without an id: every collection. */
export interface Scope {
  parent: string;
  collectionId?: string;
  allDescendants: boolean;
}

type ChangeListener = (changes: Change[], version: number) => void;

interface Row {
  name: string;
  fields: string | null;
  created: number;
  updated: number;
}

/** All documents, in memory by collection; the database behind them is written in the same turn. */
export class DocStore {
  private readonly collections = new Map<string, Collection>();
  /** Paths of the collections with the same last segment. */
  private readonly groups = new Map<string, Set<string>>();
  private readonly listeners = { save: new Set<ChangeListener>(), commit: new Set<ChangeListener>() };
  private readonly writeRow;
  private readonly writeMeta;
  private lastVersion: number;
  private forgottenBefore: number;

  constructor(private readonly db: Db) {
    this.writeRow = db.prepare('INSERT OR REPLACE INTO docs(name, fields, created, updated) VALUES(?,?,?,?)');
    this.writeMeta = db.prepare('INSERT OR REPLACE INTO meta(key, value) VALUES(?,?)');
    this.lastVersion = this.readMeta('version') ?? this.startVersions();
    this.forgottenBefore = this.readMeta('forgottenBefore') ?? 0;
    this.load();
    this.forgetOldDeletions();
  }

  /** The version of the last commit. Clients ignore every snapshot that is older than the newest they saw. */
  get version(): number {
    return this.lastVersion;
  }
  /** Becomes the present version in commit(), once it is on disk. */
  nextVersion(): number {
    return Math.max(Date.now() * 1000, this.lastVersion + 1);
  }
  /** Whether everything that was deleted since that version is still known. */
  remembers(version: number): boolean {
    return version >= this.forgottenBefore && version <= this.lastVersion;
  }

  get(name: string): Doc | null {
    return this.collections.get(parentOf(name))?.docs.get(name) ?? null;
  }
  *documents(scope: Scope): Iterable<Doc> {
    for (const collection of this.within(scope)) yield* collection.docs.values();
  }
  *deletedSince(scope: Scope, version: number): Iterable<{ name: string; at: number }> {
    for (const collection of this.within(scope))
      for (const [name, at] of collection.deleted) if (at > version) yield { name, at };
  }
  /** Ids of the collections directly below a document or the root. */
  collectionIds(parent: string): string[] {
    const ids = new Set<string>();
    for (const [path, { docs }] of this.collections)
      if (docs.size && path.startsWith(`${parent}/`))
        ids.add(path.slice(parent.length + 1).split('/', 1)[0]!);
    return [...ids].sort();
  }

  /** A commit without changes counts too: its version was promised to the writer. */
  commit(changes: Change[], version: number): void {
    this.save(changes, version);
    this.lastVersion = version;
    for (const { name, after } of changes) {
      const { docs, deleted } = this.collectionAt(parentOf(name));
      if (after) {
        docs.set(name, after);
        deleted.delete(name);
      } else {
        docs.delete(name);
        deleted.set(name, version);
      }
    }
    if (changes.length) this.tell(changes, version);
  }

  /**
   * "save" comes inside the database's transaction, for what has to be stored together with the changes or not at all;
   * "commit" comes when they stand.
   */
  on(event: 'save' | 'commit', listener: ChangeListener): void {
    this.listeners[event].add(listener);
  }
  off(event: 'save' | 'commit', listener: ChangeListener): void {
    this.listeners[event].delete(listener);
  }

  forgetOldDeletions(before = Date.now() * 1000 - KEEP_DELETED): void {
    if (before <= this.forgottenBefore) return;
    this.db.transaction(() => {
      this.db.prepare('DELETE FROM docs WHERE fields IS NULL AND updated < ?').run(before);
      this.writeMeta.run('forgottenBefore', String(before));
    })();
    this.forgottenBefore = before;
    for (const { deleted } of this.collections.values())
      for (const [name, at] of deleted) if (at < before) deleted.delete(name);
  }

  private save(changes: Change[], version: number): void {
    try {
      this.db.transaction(() => {
        for (const { name, after } of changes)
          this.writeRow.run(name, after && JSON.stringify(after.fields), after?.created ?? 0, version);
        this.writeMeta.run('version', String(version));
        if (changes.length) for (const listener of this.listeners.save) listener(changes, version);
      })();
    } catch (error) {
      // A full or broken disk: the clients keep the write and send it again later.
      console.error(error);
      throw new RpcError('UNAVAILABLE', 'The local backend cannot write to its disk.');
    }
  }

  /** The commit stands by now, so no listener may make it look failed. */
  private tell(changes: Change[], version: number): void {
    for (const listener of [...this.listeners.commit]) {
      try {
        listener(changes, version);
      } catch (error) {
        asRpcError(error);
      }
    }
  }

  private *within({ parent, collectionId, allDescendants }: Scope): Iterable<Collection> {
    if (collectionId && !allDescendants) {
      const collection = this.collections.get(`${parent}/${collectionId}`);
      if (collection) yield collection;
      return;
    }
    const paths = collectionId ? (this.groups.get(collectionId) ?? []) : this.collections.keys();
    for (const path of paths)
      if (allDescendants ? path.startsWith(`${parent}/`) : parentOf(path) === parent)
        yield this.collections.get(path)!;
  }

  private collectionAt(path: string): Collection {
    let collection = this.collections.get(path);
    if (!collection) {
      collection = { docs: new Map(), deleted: new Map() };
      this.collections.set(path, collection);
      const group = this.groups.get(idOf(path)) ?? new Set();
      this.groups.set(idOf(path), group.add(path));
    }
    return collection;
  }

  private load(): void {
    for (const { name, fields, created, updated } of this.db.prepare('SELECT * FROM docs').all() as Row[]) {
      const { docs, deleted } = this.collectionAt(parentOf(name));
      if (fields === null) deleted.set(name, updated);
      else docs.set(name, { name, fields: this.readFields(name, fields), created, updated });
    }
  }
  private readFields(name: string, json: string): Fields {
    try {
      return JSON.parse(json);
    } catch {
      throw damagedData(this.db, `the document ${name} cannot be read`);
    }
  }

  private readMeta(key: string): number | undefined {
    const row = this.db.prepare('SELECT value FROM meta WHERE key = ?').get(key) as
      | { value: string }
      | undefined;
    return row && Number(row.value);
  }
  /** What clients remember of an earlier, emptied data folder counts as forgotten. */
  private startVersions(): number {
    const version = Date.now() * 1000;
    this.writeMeta.run('version', String(version));
    this.writeMeta.run('forgottenBefore', String(version));
    return version;
  }
}
