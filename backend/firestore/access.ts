import type { Query } from './query.js';
import type { Doc } from './types.js';

export type Caller = { admin: boolean; uid: string | null; token: Record<string, unknown> };

/** One document as a list of writes leaves it. */
export interface JudgedWrite {
  method: 'create' | 'update' | 'delete';
  name: string;
  before: Doc | null;
  after: Doc | null;
}

/**
 * What one caller may do. Each question throws PERMISSION_DENIED or gives the names of the documents that the answer
 * rests on: when one of them changes, a running listener has to be asked about again.
 */
export interface Access {
  get(name: string): ReadonlySet<string>;
  list(query: Query): ReadonlySet<string>;
  /** `after` finds every document as it will be once all writes stand; `time` is that of the request. */
  write(writes: readonly JudgedWrite[], after: (name: string) => Doc | null, time: number): void;
}

export type Guard = (caller: Caller) => Access;
