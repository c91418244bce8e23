import { idOf, parentOf } from './documentName.js';
import { compileFilter, countFilters, type Filter, fieldReader, inequalityFields } from './filters.js';
import { firstSorted } from './firstSorted.js';
import { RpcError } from './rpcError.js';
import type { DocStore, Scope } from './store.js';
import { storedValue } from './storedValue.js';
import type { Doc, Value } from './types.js';
import { compareValues } from './valueOrder.js';

export interface StructuredQuery {
  from?: { collectionId?: string; allDescendants?: boolean }[];
  where?: Filter;
  orderBy?: { field?: { fieldPath: string }; direction?: string }[];
  startAt?: Cursor;
  endAt?: Cursor;
  limit?: number;
  offset?: number;
  select?: { fields?: { fieldPath: string }[] };
  findNearest?: unknown;
}
interface Cursor {
  values?: Value[];
  before?: boolean;
}
interface Order {
  path: string;
  read: (doc: Doc) => Value | undefined;
  sign: 1 | -1;
}
/** A document with the values that it is sorted by, read once. */
export interface Entry {
  doc: Doc;
  keys: Value[];
}

/** Filters and orders together, as the hosted backend has it. */
const MOST_PARTS = 100;

export class Query {
  readonly limit: number | undefined;
  /** The result is what stands from `offset` to `end` among all documents that match. */
  readonly offset: number;
  readonly end: number;
  readonly scope: Scope;
  private readonly filter: (doc: Doc) => boolean;
  readonly order: readonly Order[];
  private readonly startAt: Bound | null;
  private readonly endAt: Bound | null;

  constructor(
    readonly parent: string,
    readonly source: StructuredQuery,
  ) {
    const [from, ...more] = source.from ?? [];
    if (more.length) throw new RpcError('INVALID_ARGUMENT', 'A query reads one collection or one group.');
    if (source.findNearest) throw new RpcError('UNIMPLEMENTED', 'Vector search is not available locally.');
    if ((source.limit ?? 0) < 0 || (source.offset ?? 0) < 0)
      throw new RpcError('INVALID_ARGUMENT', 'Limit and offset cannot be negative.');
    const parts = (source.where ? countFilters(source.where) : 0) + (source.orderBy?.length ?? 0);
    if (parts > MOST_PARTS)
      throw new RpcError('INVALID_ARGUMENT', `A query has at most ${MOST_PARTS} filters and orders.`);
    this.scope = {
      parent,
      ...(from?.collectionId && { collectionId: from.collectionId }),
      allDescendants: !!from?.allDescendants,
    };
    this.limit = source.limit;
    this.offset = source.offset ?? 0;
    this.end = this.offset + (source.limit ?? Number.POSITIVE_INFINITY);
    this.filter = source.where ? compileFilter(source.where) : () => true;
    this.order = fullOrder(source);
    this.startAt = bound(source.startAt, this.order.length);
    this.endAt = bound(source.endAt, this.order.length);
  }

  /** Whether the document lies where the query looks, matching or not. */
  covers(name: string): boolean {
    const { parent, collectionId, allDescendants } = this.scope;
    const collection = parentOf(name);
    if (!collectionId)
      return name.startsWith(`${parent}/`) && (allDescendants || parentOf(collection) === parent);
    return allDescendants
      ? idOf(collection) === collectionId && name.startsWith(`${parent}/`)
      : collection === `${parent}/${collectionId}`;
  }

  /** Whether a document can get into the result or out of it by the change of another one. */
  get isCut(): boolean {
    return this.limit !== undefined || this.offset > 0;
  }

  /** Whether the document would be in the result if it were not cut. */
  matches(doc: Doc): boolean {
    return this.covers(doc.name) && this.entry(doc) !== null;
  }

  run(store: DocStore): Doc[] {
    return this.first(store.documents(this.scope), this.end)
      .slice(this.offset)
      .map((entry) => entry.doc);
  }

  /** The same documents in no order, for those who only count or add up. */
  runUnordered(store: DocStore): Doc[] {
    if (this.isCut) return this.run(store);
    return [...this.entries(store.documents(this.scope))].map((entry) => entry.doc);
  }

  /** The first of those that match, in order. All have to lie where the query looks. */
  first(docs: Iterable<Doc>, end: number): Entry[] {
    return firstSorted(this.entries(docs), end, this.compare);
  }

  readonly compare = (a: Entry, b: Entry): number => this.compareKeys(a.keys, b.keys);

  private *entries(docs: Iterable<Doc>): Iterable<Entry> {
    for (const doc of docs) {
      const entry = this.entry(doc);
      if (entry) yield entry;
    }
  }

  /** Null for a document that does not match, also for one without a field of the order. */
  entry(doc: Doc): Entry | null {
    if (!this.filter(doc)) return null;
    const keys: Value[] = [];
    for (const { read } of this.order) {
      const key = read(doc);
      if (!key) return null;
      keys.push(key);
    }
    if (this.startAt) {
      const order = this.compareKeys(keys, this.startAt.values);
      if (this.startAt.before ? order < 0 : order <= 0) return null;
    }
    if (this.endAt) {
      const order = this.compareKeys(keys, this.endAt.values);
      if (this.endAt.before ? order >= 0 : order > 0) return null;
    }
    return { doc, keys };
  }

  /** Cursors may give fewer values than the order has fields; the rest then counts as equal. */
  private compareKeys(a: Value[], b: Value[]): number {
    for (let i = 0; i < b.length; i++) {
      const order = compareValues(a[i]!, b[i]!);
      if (order) return order * this.order[i]!.sign;
    }
    return 0;
  }
}

type Bound = { values: Value[]; before: boolean };

function bound(cursor: Cursor | undefined, fields: number): Bound | null {
  if (!cursor) return null;
  const values = (cursor.values ?? []).map((value) => storedValue(value));
  if (values.length > fields)
    throw new RpcError('INVALID_ARGUMENT', 'A cursor has more values than the order.');
  return { values, before: !!cursor.before };
}

/** Clients may leave out the end of the order: the fields with inequalities by name, then the document's name. */
function fullOrder({ orderBy = [], where }: StructuredQuery): Order[] {
  const given = orderBy.map(({ field, direction }) => ({
    path: field?.fieldPath ?? '', // which no field has
    sign: direction === 'DESCENDING' ? (-1 as const) : (1 as const),
  }));
  const sign = given.at(-1)?.sign ?? 1;
  const implied = where ? inequalityFields(where).sort() : [];
  const paths = new Set(given.map(({ path }) => path));
  const order = [...given];
  for (const path of [...implied.filter((path) => path !== '__name__'), '__name__']) {
    if (!paths.has(path)) order.push({ path, sign });
    paths.add(path);
  }
  return order.map((entry) => ({ ...entry, read: fieldReader(entry.path) }));
}
