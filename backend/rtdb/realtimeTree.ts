import { allOrNothing, type Db } from '../db.js';
import { type Data, type DataChange, getAt, isObject, type Path, withChanges } from './data.js';

type Listener = (paths: Path[]) => void;
type SaveListener = (before: Data, after: Data) => void;

/** The whole tree in memory and one row for each leaf. */
export class RealtimeTree {
  private root: Data = null;
  private readonly listeners = new Set<Listener>();
  /** Called inside the transaction of each write. */
  onSave: SaveListener = () => {};
  private readonly put;
  private readonly drop;
  private readonly dropBelow;

  constructor(
    private readonly db: Db,
    private readonly name: string,
  ) {
    this.put = db.prepare('INSERT OR REPLACE INTO rtdb(ns, path, value) VALUES(?, ?, ?)');
    this.drop = db.prepare('DELETE FROM rtdb WHERE ns = ? AND path = ?');
    this.dropBelow = db.prepare('DELETE FROM rtdb WHERE ns = ? AND path >= ? AND path < ?');
    const rows = db.prepare('SELECT path, value FROM rtdb WHERE ns = ?').all(name);
    this.root = withChanges(
      null,
      (rows as { path: string; value: string }[]).map(({ path, value }) => [
        path.split('/').slice(1).map(decodeURIComponent),
        JSON.parse(value),
      ]),
    );
  }

  read(path: Path = []): Data {
    return getAt(this.root, path);
  }

  /** All changes or none. Listeners hear of them before this returns, so also before the writer's answer. */
  write(changes: readonly DataChange[]): void {
    const after = withChanges(this.root, changes);
    allOrNothing(this.db, () => {
      for (const [path, value] of changes) {
        const row = rowOf(path);
        for (let depth = 0; depth <= path.length; depth++)
          this.drop.run(this.name, rowOf(path.slice(0, depth))); // a leaf above gives way
        this.dropBelow.run(this.name, `${row}/`, `${row}0`); // "0" comes right after "/"
        this.putLeaves(path, value);
      }
      this.onSave(this.root, after);
    });
    this.root = after;
    for (const listener of [...this.listeners]) listener(changes.map(([path]) => path));
  }

  listen(listener: Listener): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  private putLeaves(path: Path, data: Data): void {
    if (data === null) return;
    if (!isObject(data)) this.put.run(this.name, rowOf(path), JSON.stringify(data));
    else for (const key of Object.keys(data)) this.putLeaves([...path, key], data[key]!);
  }
}

const rowOf = (path: Path) => path.map((key) => `/${encodeURIComponent(key)}`).join('');
