import { type Data, getAt, isObject, parsePath } from './data.js';
import { compareKeys, compareValues } from './order.js';

/** A query as it travels: start and end with their keys and whether they count, limit, side, and index. */
export interface WireQuery {
  sp?: Data;
  sn?: string;
  sin?: boolean;
  ep?: Data;
  en?: string;
  ein?: boolean;
  l?: number;
  vf?: 'l' | 'r';
  i?: string;
}

interface Entry {
  key: string;
  value: Data;
}

/** The children that a query asks for; what is no object has none to choose from. */
export function select(data: Data, query: WireQuery): Data {
  if (!isObject(data)) return data;
  const indexed = indexOf(query.i);
  const entries = Object.keys(data)
    .map((key): Entry => ({ key, value: indexed(key, data[key]!) }))
    .sort(compareEntries)
    .filter((entry) => isAfterStart(entry, query) && isBeforeEnd(entry, query));
  const kept = !query.l ? entries : query.vf === 'r' ? entries.slice(-query.l) : entries.slice(0, query.l);
  return kept.length ? Object.fromEntries(kept.map(({ key }) => [key, data[key]!])) : null;
}

function indexOf(index = '.priority'): (key: string, child: Data) => Data {
  if (index === '.key' || index === '.priority') return () => null; // ordered by key alone
  if (index === '.value') return (_key, child) => child;
  const path = parsePath(index);
  return (_key, child) => getAt(child, path);
}

const compareEntries = (a: Entry, b: Entry) => compareValues(a.value, b.value) || compareKeys(a.key, b.key);

function isAfterStart(entry: Entry, { i, sp, sn, sin = true }: WireQuery): boolean {
  if (sp === undefined) return true;
  const order = compareToBound(entry, i, sp, sn);
  return sin ? order >= 0 : order > 0;
}

function isBeforeEnd(entry: Entry, { i, ep, en, ein = true }: WireQuery): boolean {
  if (ep === undefined) return true;
  const order = compareToBound(entry, i, ep, en);
  return ein ? order <= 0 : order < 0;
}

function compareToBound(
  { key, value }: Entry,
  index: string | undefined,
  bound: Data,
  boundKey?: string,
): number {
  if (index === '.key') return compareKeys(key, String(bound));
  return compareValues(value, bound) || (boundKey === undefined ? 0 : compareKeys(key, boundKey));
}
