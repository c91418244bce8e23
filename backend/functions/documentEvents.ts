import { setTimeout as pause } from 'node:timers/promises';
import type { Db } from '../db.js';
import type { Change as DocumentChange } from '../firestore/types.js';
import { eventOf, isTriggered } from './documentEvent.js';
import type { Manifest } from './manifest.js';
import { isPlaceTriggered, type PlaceChange, placeEventOf } from './placeEvent.js';

const AT_ONCE = 20;
const MOST_TRIES = 5;
const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 64_000;

interface Row {
  id: number;
  json: string;
}
type Change = DocumentChange | PlaceChange;
type Triggers = Pick<Manifest, 'documents' | 'places'>;

/** Who waits for a change, and what they hear of it. */
const hearersOf = (change: Change, { documents, places }: Triggers) =>
  'place' in change
    ? places
        .filter((trigger) => isPlaceTriggered(trigger, change))
        .map(({ name, retry }) => ({
          ...{ name, retry },
          event: (id: number) => placeEventOf(change, `${change.time}-${id}`),
        }))
    : documents
        .filter((trigger) => isTriggered(trigger, change))
        .map((trigger) => ({
          ...{ name: trigger.name, retry: trigger.retry },
          event: (id: number) => eventOf(trigger, change, `${change.version}-${id}`),
        }));

/** Gives one event to one function, and says whether it did not fail; rejects when its process ended over the event. */
export type Deliver = (functionName: string, event: Record<string, unknown>) => Promise<boolean>;

/**
 * Changes that functions still have to hear of. They are stored in the same transaction as the change itself and
 * deleted after the call, so a function hears of each at least once, whatever dies in between.
 */
export class DocumentEvents {
  private readonly insert;
  private readonly oldest;
  private readonly drop;
  private readonly running = new Set<number>();
  /** Of these, the ones whose functions have failed and will be called again in a moment. */
  private readonly pausing = new Set<number>();
  /** Events whose last delivery ended the process: the next time they go alone, to find the one at fault. */
  private readonly tries = new Map<number, number>();
  /** Unknown until the functions are loaded; until then every change is kept. */
  private triggers: Triggers | undefined;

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
      if (!this.triggers || hearersOf(change, this.triggers).length) this.insert.run(JSON.stringify(change));
  }

  /** The functions are loaded, for the first time or again. */
  resume(triggers: Triggers): void {
    this.triggers = triggers;
    this.run();
  }

  /** Starts what may run now. */
  run(): void {
    if (!this.triggers) return;
    for (const row of this.oldest.all(AT_ONCE + this.pausing.size) as Row[]) {
      if (this.running.has(row.id)) continue;
      const alone = this.tries.has(row.id) || [...this.running].some((id) => this.tries.has(id));
      if (alone && this.running.size > this.pausing.size) return;
      this.running.add(row.id);
      void this.handle(row, this.triggers);
    }
  }

  private async handle({ id, json }: Row, triggers: Triggers): Promise<void> {
    const change = JSON.parse(json) as Change;
    try {
      let hearers = hearersOf(change, triggers);
      for (let wait = FIRST_PAUSE_MS; hearers.length; wait *= 2) {
        const isDone = await Promise.all(hearers.map(({ name, event }) => this.deliver(name, event(id))));
        hearers = hearers.filter(({ retry }, place) => retry && !isDone[place]);
        if (!hearers.length || wait > LONGEST_PAUSE_MS) break;
        this.pausing.add(id);
        this.run();
        await pause(wait, undefined, { ref: false });
        this.pausing.delete(id);
      }
    } catch {
      const tries = (this.tries.get(id) ?? 0) + 1;
      this.tries.set(id, tries);
      this.running.delete(id);
      if (tries < MOST_TRIES) return; // goes on when the functions are back
      console.error(
        `Given up: the change of ${'place' in change ? change.place : change.name} ended the server functions ${tries} times.`,
      );
    }
    this.drop.run(id);
    this.tries.delete(id);
    this.running.delete(id);
    this.run();
  }
}
