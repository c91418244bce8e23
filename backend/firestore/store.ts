import { allOrNothing, type Db, damagedData } from '../db.js';
import { report } from '../report.js';
import { idOf, parentOf } from './documentName.js';
import { RecentChanges } from './recentChanges.js';
import { RpcError } from './rpcError.js';
import type { Change, Doc, Fields } from './types.js';

type Collection = Map<string, Doc>;

/** The documents that a query looks at. Without an id: every collection. */
export interface Scope {
  parent: string;
  collectionId?: string;
  allDescendants: boolean;
}

type ChangeListener = (changes: Change[], version: number) => void;

interface Row {
  name: string;
  fields: string;
  created: number;
  updated: number;
}

/** All documents, in memory by collection; the database behind them is written in the same turn. */
export class DocStore {
  readonly recent = new RecentChanges();
  private readonly collections = new Map<string, Collection>();
  /** Paths of the collections with the same last segment. */
  private readonly groups = new Map<string, Set<string>>();
  private readonly listeners = { save: new Set<ChangeListener>(), commit: new Set<ChangeListener>() };
  private readonly writeRow;
  private readonly deleteRow;
  private readonly writeVersion;
  private lastVersion: number;

  constructor(private readonly db: Db) {
    this.writeRow = db.prepare('INSERT OR REPLACE INTO docs(name, fields, created, updated) VALUES(?,?,?,?)');
    this.deleteRow = db.prepare('DELETE FROM docs WHERE name = ?');
    this.writeVersion = db.prepare("INSERT OR REPLACE INTO meta(key, value) VALUES('version', ?)");
    this.lastVersion = this.readVersion();
    this.load();
  }

  /** The version of the last commit. Clients ignore every snapshot that is older than the newest they saw. */
  get version(): number {
    return this.lastVersion;
  }
  /** Becomes the present version in commit(), once it is on disk. */
  nextVersion(): number {
    return Math.max(Date.now() * 1000, this.lastVersion + 1);
  }

  get(name: string): Doc | null {
    return this.collections.get(parentOf(name))?.get(name) ?? null;
  }
  *documents(scope: Scope): Iterable<Doc> {
    for (const collection of this.within(scope)) yield* collection.values();
  }
  /** Ids of the collections directly below a document or the root. */
  collectionIds(parent: string): string[] {
    const ids = new Set<string>();
    for (const [path, collection] of this.collections)
      if (collection.size && path.startsWith(`${parent}/`))
        ids.add(path.slice(parent.length + 1).split('/', 1)[0]!);
    return [...ids].sort();
  }

  /** A commit without changes counts too: its version was promised to the writer. */
  commit(changes: Change[], version: number): void {
    this.save(changes, version);
    this.lastVersion = version;
    for (const { name, after } of changes) {
      const collection = this.collectionAt(parentOf(name));
      if (after) collection.set(name, after);
      else collection.delete(name);
    }
    this.recent.add(changes);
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

  private save(changes: Change[], version: number): void {
    try {
      allOrNothing(this.db, () => {
        for (const { name, after } of changes)
          if (after) this.writeRow.run(name, JSON.stringify(after.fields), after.created, after.updated);
          else this.deleteRow.run(name);
        this.writeVersion.run(String(version));
        if (changes.length) for (const listener of this.listeners.save) listener(changes, version);
      });
    } catch (error) {
      // A full or broken disk: the clients keep the write and send it again later.
      report(error);
      throw new RpcError('UNAVAILABLE', 'The local backend cannot write to its disk.');
    }
  }

  /** The commit stands by now, so no listener may make it look failed. */
  private tell(changes: Change[], version: number): void {
    for (const listener of [...this.listeners.commit]) {
      try {
        listener(changes, version);
      } catch (error) {
        report(error);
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
      collection = new Map();
      this.collections.set(path, collection);
      const group = this.groups.get(idOf(path)) ?? new Set();
      this.groups.set(idOf(path), group.add(path));
    }
    return collection;
  }

  private load(): void {
    for (const { name, fields, created, updated } of this.db.prepare('SELECT * FROM docs').all() as Row[])
      this.collectionAt(parentOf(name)).set(name, {
        name,
        fields: this.readFields(name, fields),
        created,
        updated,
      });
  }
  private readFields(name: string, json: string): Fields {
    try {
      return JSON.parse(json);
    } catch {
      throw damagedData(this.db, `the document ${name} cannot be read`);
    }
  }

  private readVersion(): number {
    const row = this.db.prepare("SELECT value FROM meta WHERE key = 'version'").get() as
      | { value: string }
      | undefined;
    if (row) return Number(row.value);
    const version = Date.now() * 1000;
    this.writeVersion.run(String(version));
    return version;
  }
}
