import type { Entry, Query } from './query.js';
import type { DocStore } from './store.js';
import type { Change, Doc } from './types.js';

/** Documents known behind the last one of the result: they move up without a search when others leave. */
const SPARE = 50;

/** The result of a query with a limit, kept up to date by the changes instead of by running the query again. */
export class CutResult {
  /** The first matching documents, in order. */
  private known: Entry[] = [];
  /** Whether others may stand behind them. */
  private hasMore = false;

  constructor(
    private readonly query: Query,
    private readonly store: DocStore,
  ) {
    this.search();
  }

  get docs(): Doc[] {
    return this.known.slice(this.query.offset, this.query.end).map((entry) => entry.doc);
  }

  /** False when the result is surely the same. */
  follow(changes: readonly Change[]): boolean {
    let isTouched = false;
    for (const { name, before, after } of changes) {
      if (!this.query.covers(name)) continue;
      if (before && this.remove(before)) isTouched = true;
      if (after && this.add(after)) isTouched = true;
    }
    if (this.hasMore && this.known.length < this.query.end) this.search();
    return isTouched;
  }

  private search(): void {
    const end = this.query.end + SPARE;
    this.known = this.query.first(this.store.documents(this.query.scope), end);
    this.hasMore = this.known.length === end;
  }

  private remove(doc: Doc): boolean {
    const entry = this.query.entry(doc);
    const place = entry ? this.placeBehind(entry) - 1 : -1;
    if (this.known[place]?.doc !== doc) return false;
    this.known.splice(place, 1);
    return true;
  }

  private add(doc: Doc): boolean {
    const entry = this.query.entry(doc);
    const place = entry && this.placeBehind(entry);
    // Behind the last known one, others may come first.
    if (place === null || (place === this.known.length && this.hasMore)) return false;
    this.known.splice(place, 0, entry!);
    if (this.known.length > this.query.end + SPARE) {
      this.known.pop();
      this.hasMore = true;
    }
    return true;
  }

  private placeBehind(entry: Entry): number {
    let [low, high] = [0, this.known.length];
    while (low < high) {
      const middle = (low + high) >> 1;
      if (this.query.compare(entry, this.known[middle]!) < 0) high = middle;
      else low = middle + 1;
    }
    return low;
  }
}
