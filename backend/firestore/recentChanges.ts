import { documentSize } from './documentSize.js';
import type { Change } from './types.js';

/** Bytes of former documents after which the older half is forgotten. */
const MOST_REMEMBERED = 32 * 1024 * 1024;
const CHANGE_ITSELF = 200;

/** What documents were like before they changed, for listeners that were away meanwhile. */
export class RecentChanges {
  private older: Change[] = [];
  private newer: Change[] = [];
  private newerSize = 0;

  add(changes: readonly Change[]): void {
    for (const change of changes) {
      this.newer.push(change);
      this.newerSize += CHANGE_ITSELF + (change.before ? documentSize(change.before) : 0);
      if (this.newerSize < MOST_REMEMBERED / 2) continue;
      this.older = this.newer;
      this.newer = [];
      this.newerSize = 0;
    }
  }

  /** Those after the version, as far as they are remembered. */
  since(version: number): Change[] {
    const isKnown = (change: Change) => change.version <= version;
    return [this.older, this.newer].flatMap((changes) => changes.slice(changes.findLastIndex(isKnown) + 1));
  }
}
