import { fromIso } from '../firestore/time.js';
import type { Fields, Value } from '../firestore/types.js';

/** What conditions work with: whole numbers are bigints, other numbers are numbers. */
export type RuleValue =
  | null
  | boolean
  | bigint
  | number
  | string
  | Timestamp
  | Duration
  | Path
  | Bytes
  | RuleSet
  | Changes
  | Foreseen
  | RuleValue[]
  | RuleMap;
export type RuleMap = Map<string, RuleValue>;

export class Timestamp {
  constructor(readonly micros: number) {}
}
export class Duration {
  constructor(readonly micros: number) {}
}
export class Path {
  constructor(readonly segments: string[]) {}
}
export class Bytes {
  constructor(readonly base64: string) {}
}
export class RuleSet {
  readonly items: RuleValue[];
  constructor(items: readonly RuleValue[]) {
    const others = items.filter((item) => !isText(item)).map((item) => [keyOf(item), item] as const);
    this.items = [...new Set(items.filter(isText)), ...new Map(others).values()];
  }
}
/** The difference of two maps. */
export class Changes {
  constructor(
    readonly after: RuleMap,
    readonly before: RuleMap,
  ) {}
}
/**
 * Something of a document that a query has yet to find. It answers what the filters settle and throws at every other
 * question, which makes the condition false: a query is allowed only if all its possible results are.
 */
export abstract class Foreseen {
  abstract readonly type: string | null;
  /** The answer to `value operator other`. */
  abstract compare(operator: string, other: RuleValue): boolean;
  abstract contains(item: RuleValue): boolean;
  member(name: string): RuleValue {
    throw new RuleError(`the query does not settle "${name}"`);
  }
}

/** A condition that cannot be worked out; it counts as false. */
export class RuleError extends Error {}

export function typeOf(value: RuleValue): string {
  if (value === null) return 'null';
  if (Array.isArray(value)) return 'list';
  if (value instanceof Map) return 'map';
  if (value instanceof Timestamp) return 'timestamp';
  if (value instanceof Duration) return 'duration';
  if (value instanceof Path) return 'path';
  if (value instanceof Bytes) return 'bytes';
  if (value instanceof RuleSet) return 'set';
  if (value instanceof Changes) return 'mapdiff';
  if (value instanceof Foreseen) return value.type ?? unsettled('its type');
  return { bigint: 'int', number: 'float', boolean: 'bool' }[typeof value as string] ?? 'string';
}

function unsettled(what: string): never {
  throw new RuleError(`the query does not settle ${what}`);
}

export function same(a: RuleValue, b: RuleValue): boolean {
  if (a instanceof Foreseen) return a.compare('==', b);
  if (b instanceof Foreseen) return b.compare('==', a);
  if (a === b) return true;
  if (isNumber(a) && isNumber(b)) return Number(a) === Number(b);
  if (a instanceof Timestamp && b instanceof Timestamp) return a.micros === b.micros;
  if (a instanceof Duration && b instanceof Duration) return a.micros === b.micros;
  if (a instanceof Path && b instanceof Path) return a.segments.join('/') === b.segments.join('/');
  if (a instanceof Bytes && b instanceof Bytes) return a.base64 === b.base64;
  if (Array.isArray(a) && Array.isArray(b)) return a.length === b.length && a.every((x, i) => same(x, b[i]!));
  if (a instanceof RuleSet && b instanceof RuleSet)
    return a.items.length === b.items.length && a.items.every(finderIn(b.items));
  if (a instanceof Map && b instanceof Map)
    return a.size === b.size && [...a].every(([key, value]) => b.has(key) && same(value, b.get(key)!));
  return false;
}

const isText = (value: RuleValue) => typeof value === 'string';
export const isNumber = (value: RuleValue) => typeof value === 'bigint' || typeof value === 'number';
export const has = (list: readonly RuleValue[], item: RuleValue) => list.some((other) => same(other, item));

/**
 * Asks one list for many items. Anybody can send a document with 60,000 fields: to compare each with each would keep
 * everybody else waiting for minutes.
 */
export function finderIn(list: readonly RuleValue[]): (item: RuleValue) => boolean {
  if (list.some((item) => item instanceof Foreseen)) return (item) => has(list, item);
  const texts = new Set(list);
  const others = new Set(list.filter((item) => !isText(item)).map(keyOf));
  return (item) => {
    if (item instanceof Foreseen) return has(list, item);
    return isText(item) ? texts.has(item) : others.has(keyOf(item));
  };
}

/** Equal values have the same key. */
function keyOf(value: RuleValue): string {
  if (value instanceof Map)
    return `{${[...value].map(([name, inner]) => `${keyOf(name)}:${keyOf(inner)}`).sort()}}`;
  if (Array.isArray(value)) return `[${value.map(keyOf)}]`;
  if (value instanceof RuleSet) return `set[${value.items.map(keyOf).sort()}]`;
  return isNumber(value) ? String(Number(value)) : `${typeOf(value)}${JSON.stringify(value)}`;
}

export function fromValue(value: Value): RuleValue {
  if (value.booleanValue !== undefined) return value.booleanValue;
  if (value.integerValue !== undefined) return BigInt(value.integerValue);
  if (value.doubleValue !== undefined) return Number(value.doubleValue);
  if (value.stringValue !== undefined) return value.stringValue;
  if (value.timestampValue !== undefined) return new Timestamp(fromIso(value.timestampValue));
  if (value.bytesValue !== undefined) return new Bytes(value.bytesValue);
  if (value.referenceValue !== undefined) return rulePath(value.referenceValue);
  if (value.arrayValue) return (value.arrayValue.values ?? []).map(fromValue);
  if (value.mapValue) return fromFields(value.mapValue.fields ?? {});
  if (value.geoPointValue) return fromJson({ ...value.geoPointValue });
  return null;
}
export const fromFields = (fields: Fields): RuleMap =>
  new Map(Object.entries(fields).map(([name, value]) => [name, fromValue(value)]));

/** Rules leave out the project: "projects/p/databases/d/documents/a/b" is "databases/d/documents/a/b" to them. */
export const rulePath = (name: string) => new Path(name.split('/').slice(2));

/** For claims of tokens and for the metadata of files. */
export function fromJson(json: unknown): RuleValue {
  if (typeof json === 'number') return Number.isInteger(json) ? BigInt(json) : json;
  if (typeof json === 'string' || typeof json === 'boolean') return json;
  if (Array.isArray(json)) return json.map(fromJson);
  if (json && typeof json === 'object') return mapOf(json);
  return null;
}
export const mapOf = (json: object): RuleMap =>
  new Map(Object.entries(json).map(([key, value]) => [key, fromJson(value)]));
