import type { Db } from '../db.js';
import type { Change } from '../firestore/types.js';
import { eventOf, isTriggered } from './documentEvent.js';
import type { DocumentTrigger } from './manifest.js';

const AT_ONCE = 20;
const MOST_TRIES = 5;

interface Row {
  id: number;
  json: string;
}
/** Gives one event to one function; rejects when the function's process ended over it. */
export type Deliver = (functionName: string, event: Record<string, unknown>) => Promise<void>;

/**
 * Changes that functions still have to hear of. They are stored in the same transaction as the change itself and
 * deleted after the call, so a function hears of each at least once, whatever dies in between.
 */
export class DocumentEvents {
  private readonly insert;
  private readonly oldest;
  private readonly drop;
  private readonly running = new Set<number>();
  /** Events whose last delivery ended the process: the next time they go alone, to find the one at fault. */
  private readonly tries = new Map<number, number>();
  /** Unknown until the functions are loaded; until then every change is kept. */
  private triggers: DocumentTrigger[] | undefined;

  constructor(
    db: Db,
    private readonly deliver: Deliver,
  ) {
    db.exec(
      'CREATE TABLE IF NOT EXISTS document_events (id INTEGER PRIMARY KEY AUTOINCREMENT, json TEXT NOT NULL)',
    );
    this.insert = db.prepare('INSERT INTO document_events(json) VALUES(?)');
    this.oldest = db.prepare('SELECT id, json FROM document_events ORDER BY id LIMIT ?');
    this.drop = db.prepare('DELETE FROM document_events WHERE id = ?');
  }

  /** Called inside the transaction of the commit. */
  record(changes: readonly Change[]): void {
    for (const change of changes)
      if (!this.triggers || this.triggers.some((trigger) => isTriggered(trigger, change)))
        this.insert.run(JSON.stringify(change));
  }

  /** The functions are loaded, for the first time or again. */
  resume(triggers: DocumentTrigger[]): void {
    this.triggers = triggers;
    this.run();
  }

  /** Starts what may run now. */
  run(): void {
    if (!this.triggers) return;
    for (const row of this.oldest.all(AT_ONCE) as Row[]) {
      if (this.running.has(row.id)) continue;
      const alone = this.tries.has(row.id) || [...this.running].some((id) => this.tries.has(id));
      if (alone && this.running.size) return;
      this.running.add(row.id);
      void this.handle(row, this.triggers);
    }
  }

  private async handle({ id, json }: Row, triggers: DocumentTrigger[]): Promise<void> {
    const change = JSON.parse(json) as Change;
    const wanted = triggers.filter((trigger) => isTriggered(trigger, change));
    try {
      await Promise.all(
        wanted.map((t) => this.deliver(t.name, eventOf(t, change, `${change.version}-${id}`))),
      );
    } catch {
      const tries = (this.tries.get(id) ?? 0) + 1;
      this.tries.set(id, tries);
      this.running.delete(id);
      if (tries < MOST_TRIES) return; // goes on when the functions are back
      console.error(`Given up: the change of ${change.name} ended the server functions ${tries} times.`);
    }
    this.drop.run(id);
    this.tries.delete(id);
    this.running.delete(id);
    this.run();
  }
}
