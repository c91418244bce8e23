import { EventEmitter } from 'node:events';
import type { Db } from '../db.js';
import { get, isTree, type Node, set, split } from './tree.js';

/** One tree in memory, one SQLite row per leaf. */
export class Tree extends EventEmitter {
  private root: Node = null;
  private put;
  private drop;
  private dropUnder;
  constructor(
    private db: Db,
    private ns: string,
  ) {
    super();
    this.setMaxListeners(0);
    this.put = db.prepare('INSERT OR REPLACE INTO rtdb(ns, path, value) VALUES(?,?,?)');
    this.drop = db.prepare('DELETE FROM rtdb WHERE ns=? AND path=?');
    this.dropUnder = db.prepare('DELETE FROM rtdb WHERE ns=? AND path>=? AND path<?');
    for (const r of db.prepare('SELECT path, value FROM rtdb WHERE ns=?').all(ns) as {
      path: string;
      value: string;
    }[])
      this.root = set(this.root, split(r.path), JSON.parse(r.value));
  }
  read(path: string[]): Node {
    return get(this.root, path);
  }
  write(changes: [string[], Node][]): void {
    this.db.transaction(() => {
      for (const [path, value] of changes) {
        for (let i = 0; i < path.length; i++) this.drop.run(this.ns, key(path.slice(0, i))); // a leaf above gives way
        this.drop.run(this.ns, key(path));
        this.dropUnder.run(this.ns, key(path) + '/', key(path) + '0');
        this.leaves(path, value);
      }
    })();
    for (const [path, value] of changes) this.root = set(this.root, path, value);
    this.emit(
      'write',
      changes.map(([p]) => p),
    );
  }
  private leaves(path: string[], n: Node): void {
    if (n === null) return;
    if (isTree(n)) for (const k of Object.keys(n)) this.leaves([...path, k], n[k]);
    else this.put.run(this.ns, key(path), JSON.stringify(n));
  }
}
const key = (path: string[]) => '/' + path.map(encodeURIComponent).join('/');
