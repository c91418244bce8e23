import { fromIso } from '../firestore/time.js';
import type { Fields, Value } from '../firestore/types.js';

/** int = bigint, float = number, list = array, map = Map; the rest are the classes below. */
export class Time {
  constructor(readonly us: number) {}
}
export class Span {
  constructor(readonly us: number) {}
}
export class Path {
  constructor(readonly parts: string[]) {}
  toString() {
    return '/' + this.parts.join('/');
  }
}
/** Thrown when a query does not say enough about a field: the rule cannot be proved. */
export class Unknown extends Error {}
/** A document of which only what the query fixes is known. */
export class Partial {
  constructor(
    readonly known: Map<string, any>,
    readonly holds: Map<string, any[]>,
  ) {}
}
export class Holds {
  constructor(readonly members: any[]) {}
}

export function fromValue(v: Value): any {
  if ('nullValue' in v) return null;
  if (v.booleanValue !== undefined) return v.booleanValue;
  if (v.integerValue !== undefined) return BigInt(v.integerValue);
  if (v.doubleValue !== undefined) return Number(v.doubleValue);
  if (v.stringValue !== undefined) return v.stringValue;
  if (v.timestampValue !== undefined) return new Time(fromIso(v.timestampValue));
  if (v.referenceValue !== undefined) return new Path(v.referenceValue.split('/').slice(2));
  if (v.arrayValue) return (v.arrayValue.values ?? []).map(fromValue);
  if (v.mapValue) return fromFields(v.mapValue.fields ?? {});
  return v;
}
export const fromFields = (f: Fields) => new Map(Object.entries(f).map(([k, v]) => [k, fromValue(v)]));
export function fromJson(v: any): any {
  if (typeof v === 'number') return Number.isInteger(v) ? BigInt(v) : v;
  if (Array.isArray(v)) return v.map(fromJson);
  return v && typeof v === 'object' ? new Map(Object.entries(v).map(([k, x]) => [k, fromJson(x)])) : v;
}
export function same(a: any, b: any): boolean {
  if (a === b) return true;
  if ((typeof a === 'bigint' || typeof a === 'number') && (typeof b === 'bigint' || typeof b === 'number'))
    return Number(a) === Number(b);
  if ((a instanceof Time && b instanceof Time) || (a instanceof Span && b instanceof Span))
    return a.us === b.us;
  if (a instanceof Path || b instanceof Path) return String(a) === String(b);
  if (Array.isArray(a) && Array.isArray(b)) return a.length === b.length && a.every((x, i) => same(x, b[i]));
  if (a instanceof Set && b instanceof Set) return a.size === b.size && [...a].every((x) => b.has(x));
  if (a instanceof Map && b instanceof Map)
    return a.size === b.size && [...a].every(([k, v]) => b.has(k) && same(v, b.get(k)));
  return false;
}
export function typeOf(v: any): string {
  if (v === null) return 'null';
  if (v instanceof Time) return 'timestamp';
  if (v instanceof Span) return 'duration';
  if (v instanceof Path) return 'path';
  if (v instanceof Set) return 'set';
  if (v instanceof Map || v instanceof Partial) return 'map';
  if (Array.isArray(v) || v instanceof Holds) return 'list';
  return { bigint: 'int', number: 'float', boolean: 'bool', string: 'string' }[typeof v as string] ?? 'bytes';
}
