import type { DocStore } from './store.js';
import { idOf, parentOf } from './store.js';
import type { Doc, Value } from './types.js';
import { RpcError } from './types.js';
import { compare, equal, getField, num, rank, splitPath } from './values.js';

export interface Filter {
  fieldFilter?: { field: { fieldPath: string }; op: string; value: Value };
  unaryFilter?: { field: { fieldPath: string }; op: string };
  compositeFilter?: { op: string; filters: Filter[] };
}
interface Cursor {
  values?: Value[];
  before?: boolean;
}
export interface StructuredQuery {
  from?: { collectionId: string; allDescendants?: boolean }[];
  where?: Filter;
  orderBy?: { field: { fieldPath: string }; direction?: string }[];
  startAt?: Cursor;
  endAt?: Cursor;
  limit?: number | { value: number };
  offset?: number;
  select?: { fields?: { fieldPath: string }[] };
}
type Getter = (d: Doc) => Value | undefined;

function getter(path: string): Getter {
  if (path === '__name__') return (d) => ({ referenceValue: d.name });
  const parts = splitPath(path);
  return (d) => getField(d.fields, parts);
}

const INEQUALITY = new Set([
  'LESS_THAN',
  'LESS_THAN_OR_EQUAL',
  'GREATER_THAN',
  'GREATER_THAN_OR_EQUAL',
  'NOT_EQUAL',
  'NOT_IN',
  'IS_NOT_NULL',
  'IS_NOT_NAN',
]);

function predicate(f: Filter | undefined): (d: Doc) => boolean {
  if (!f) return () => true;
  if (f.compositeFilter) {
    const parts = f.compositeFilter.filters.map(predicate);
    return f.compositeFilter.op === 'OR' ? (d) => parts.some((p) => p(d)) : (d) => parts.every((p) => p(d));
  }
  if (f.unaryFilter) {
    const get = getter(f.unaryFilter.field.fieldPath);
    const nan = (v: Value) => 'doubleValue' in v && Number.isNaN(num(v));
    const test: Record<string, (v: Value) => boolean> = {
      IS_NULL: (v) => 'nullValue' in v,
      IS_NOT_NULL: (v) => !('nullValue' in v),
      IS_NAN: nan,
      IS_NOT_NAN: (v) => !nan(v) && !('nullValue' in v),
    };
    const t = test[f.unaryFilter.op];
    return (d) => {
      const v = get(d);
      return v !== undefined && t(v);
    };
  }
  const { field, op, value } = f.fieldFilter!;
  const get = getter(field.fieldPath);
  const list = value.arrayValue?.values ?? [];
  const same = (v: Value) => rank(v) === rank(value);
  const test: Record<string, (v: Value) => boolean> = {
    EQUAL: (v) => equal(v, value),
    NOT_EQUAL: (v) => !('nullValue' in v) && !equal(v, value),
    LESS_THAN: (v) => same(v) && compare(v, value) < 0,
    LESS_THAN_OR_EQUAL: (v) => same(v) && compare(v, value) <= 0,
    GREATER_THAN: (v) => same(v) && compare(v, value) > 0,
    GREATER_THAN_OR_EQUAL: (v) => same(v) && compare(v, value) >= 0,
    IN: (v) => list.some((x) => equal(x, v)),
    NOT_IN: (v) => !('nullValue' in v) && !list.some((x) => 'nullValue' in x || equal(x, v)),
    ARRAY_CONTAINS: (v) => !!v.arrayValue?.values?.some((x) => equal(x, value)),
    ARRAY_CONTAINS_ANY: (v) => !!v.arrayValue?.values?.some((x) => list.some((y) => equal(x, y))),
  };
  const t = test[op];
  if (!t) throw new RpcError('INVALID_ARGUMENT', `unknown operator ${op}`);
  return (d) => {
    const v = get(d);
    return v !== undefined && t(v);
  };
}

function inequalityFields(f: Filter | undefined, out: string[] = []): string[] {
  if (f?.compositeFilter) f.compositeFilter.filters.forEach((x) => inequalityFields(x, out));
  const leaf = f?.fieldFilter ?? f?.unaryFilter;
  if (leaf && INEQUALITY.has(leaf.op) && !out.includes(leaf.field.fieldPath)) out.push(leaf.field.fieldPath);
  return out;
}

export class Query {
  readonly limit?: number;
  private where;
  private order: { get: Getter; sign: number; path: string }[];
  private offset: number;
  private group: boolean;
  private id?: string;
  private prefix: string;

  constructor(
    readonly parent: string,
    readonly q: StructuredQuery,
  ) {
    const from = q.from?.[0];
    this.id = from?.collectionId || undefined;
    this.group = !!from?.allDescendants;
    this.prefix = this.id ? `${parent}/${this.id}` : parent;
    this.where = predicate(q.where);
    this.limit = typeof q.limit === 'object' ? q.limit.value : q.limit;
    this.offset = q.offset ?? 0;
    // Clients may leave out the implicit part of the order: the inequality fields, then the name.
    const order = (q.orderBy ?? []).map((o) => ({
      path: o.field.fieldPath,
      sign: o.direction === 'DESCENDING' ? -1 : 1,
    }));
    const lastSign = order.at(-1)?.sign ?? 1;
    for (const path of inequalityFields(q.where).sort())
      if (path !== '__name__' && !order.some((o) => o.path === path)) order.push({ path, sign: lastSign });
    if (!order.some((o) => o.path === '__name__')) order.push({ path: '__name__', sign: lastSign });
    this.order = order.map((o) => ({ ...o, get: getter(o.path) }));
  }

  covers(name: string): boolean {
    if (!this.id) return name.startsWith(this.parent + '/');
    const parent = parentOf(name);
    return this.group
      ? idOf(parent) === this.id && name.startsWith(this.parent + '/')
      : parent === this.prefix;
  }
  matches = (d: Doc): boolean => {
    if (!this.covers(d.name) || !this.where(d)) return false;
    for (const o of this.order) if (o.get(d) === undefined) return false;
    const { startAt, endAt } = this.q;
    if (startAt) {
      const c = this.against(d, startAt);
      if (startAt.before ? c < 0 : c <= 0) return false;
    }
    if (endAt) {
      const c = this.against(d, endAt);
      if (endAt.before ? c >= 0 : c > 0) return false;
    }
    return true;
  };
  private against(d: Doc, cursor: Cursor): number {
    const values = cursor.values ?? [];
    for (let i = 0; i < values.length; i++) {
      const c = compare(this.order[i].get(d)!, values[i]) * this.order[i].sign;
      if (c) return c;
    }
    return 0;
  }
  private by = (a: Doc, b: Doc): number => {
    for (const o of this.order) {
      const c = compare(o.get(a)!, o.get(b)!);
      if (c) return c * o.sign;
    }
    return 0;
  };
  run(store: DocStore): Doc[] {
    const source = !this.id
      ? descendants(store, this.parent)
      : this.group
        ? store.group(this.parent, this.id)
        : store.collection(this.prefix);
    const out: Doc[] = [];
    for (const d of source) if (this.matches(d)) out.push(d);
    out.sort(this.by);
    return this.offset || this.limit !== undefined
      ? out.slice(this.offset, this.limit === undefined ? undefined : this.offset + this.limit)
      : out;
  }
}

function* descendants(store: DocStore, parent: string): Iterable<Doc> {
  for (const id of store.collectionIds(parent)) yield* store.collection(`${parent}/${id}`);
}

export interface Aggregation {
  alias?: string;
  count?: { upTo?: string | number | { value: string } };
  sum?: { field: { fieldPath: string } };
  avg?: { field: { fieldPath: string } };
}
export function aggregate(docs: Doc[], list: Aggregation[]): Record<string, Value> {
  const out: Record<string, Value> = {};
  list.forEach((a, i) => {
    const alias = a.alias || `field_${i + 1}`;
    if (a.count) {
      out[alias] = { integerValue: String(docs.length) };
      return;
    }
    const get = getter((a.sum ?? a.avg)!.field.fieldPath);
    const numbers = docs.map(get).filter((v): v is Value => !!v && rank(v) === 2);
    const total = numbers.reduce((s, v) => s + num(v), 0);
    const whole = numbers.every((v) => 'integerValue' in v) && Number.isSafeInteger(total);
    if (a.sum) out[alias] = whole ? { integerValue: String(total) } : { doubleValue: total };
    else out[alias] = numbers.length ? { doubleValue: total / numbers.length } : { nullValue: null };
  });
  return out;
}
