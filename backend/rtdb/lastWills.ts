import type { Db } from '../db.js';
import { isWithin, type Path } from './data.js';
import type { Rights } from './realtime.js';

/** A write that a client asked for in case its line breaks. */
export interface LastWill {
  path: Path;
  data: unknown;
  /** Whether the data names the children to change, or is the new value itself. */
  merge: boolean;
  /** Of whoever asked for it; the rules see them again when it runs. */
  rights: Rights;
}

/** Kept on disk: when the backend itself dies, every line has broken, and the next start has to do the writes. */
export class LastWills {
  private readonly insert;
  private readonly ofSession;
  private readonly drop;

  constructor(private readonly db: Db) {
    db.exec(`CREATE TABLE IF NOT EXISTS last_wills (
      id INTEGER PRIMARY KEY AUTOINCREMENT, session TEXT NOT NULL, json TEXT NOT NULL)`);
    this.insert = db.prepare('INSERT INTO last_wills(session, json) VALUES(?, ?)');
    this.ofSession = db.prepare('SELECT id, json FROM last_wills WHERE session = ? ORDER BY id');
    this.drop = db.prepare('DELETE FROM last_wills WHERE id = ?');
  }

  add(session: string, will: LastWill): void {
    this.insert.run(session, JSON.stringify(will));
  }

  cancel(session: string, path: Path): void {
    for (const { id, will } of this.rows(session)) if (isWithin(will.path, path)) this.drop.run(id);
  }

  countPlaces(session: string): number {
    const counts = this.rows(session).map(({ will: { merge, data } }) =>
      merge ? Object.keys(data as object).length : 1,
    );
    return counts.reduce((sum, count) => sum + count, 0);
  }

  /** Runs the writes of a session in their order; each is forgotten only when it is done. */
  execute(session: string, write: (will: LastWill) => void): void {
    for (const { id, will } of this.rows(session)) {
      write(will);
      this.drop.run(id);
    }
  }

  sessions(): string[] {
    const rows = this.db.prepare('SELECT DISTINCT session FROM last_wills').all() as { session: string }[];
    return rows.map(({ session }) => session);
  }

  private rows(session: string): { id: number; will: LastWill }[] {
    const rows = this.ofSession.all(session) as { id: number; json: string }[];
    return rows.map(({ id, json }) => ({ id, will: JSON.parse(json) as LastWill }));
  }
}
