import { timeKey } from './time.js';
import type { Fields, Value } from './types.js';

export function rank(v: Value): number {
  if ('nullValue' in v) return 0;
  if ('booleanValue' in v) return 1;
  if ('integerValue' in v || 'doubleValue' in v) return 2;
  if ('timestampValue' in v) return 3;
  if ('stringValue' in v) return 5;
  if ('bytesValue' in v) return 6;
  if ('referenceValue' in v) return 7;
  if ('geoPointValue' in v) return 8;
  if ('arrayValue' in v) return 9;
  if (isVector(v)) return 10;
  return 11;
}
function isVector(v: Value) {
  return v.mapValue?.fields?.__type__?.stringValue === '__vector__';
}
export function num(v: Value): number {
  return Number(v.integerValue ?? v.doubleValue);
}
const three = (a: number | string | boolean, b: number | string | boolean) => (a < b ? -1 : a > b ? 1 : 0);

/** Strings sort by code point, not by UTF-16 unit: the two differ for characters outside the basic plane. */
export function cmpString(a: string, b: string): number {
  const n = Math.min(a.length, b.length);
  for (let i = 0; i < n; i++) {
    const x = a.charCodeAt(i),
      y = b.charCodeAt(i);
    if (x !== y) {
      const sx = x >= 0xd800 && x <= 0xdfff,
        sy = y >= 0xd800 && y <= 0xdfff;
      return sx === sy ? three(x, y) : sx ? 1 : -1;
    }
  }
  return three(a.length, b.length);
}
function cmpNumber(a: Value, b: Value): number {
  const x = num(a),
    y = num(b);
  if (Number.isNaN(x)) return Number.isNaN(y) ? 0 : -1;
  if (Number.isNaN(y)) return 1;
  if ('integerValue' in a && 'integerValue' in b && !(Number.isSafeInteger(x) && Number.isSafeInteger(y))) {
    const p = BigInt(a.integerValue!),
      q = BigInt(b.integerValue!);
    return p < q ? -1 : p > q ? 1 : 0;
  }
  return three(x, y);
}
export function cmpName(a: string, b: string): number {
  const x = a.split('/'),
    y = b.split('/');
  for (let i = 0; i < Math.min(x.length, y.length); i++) {
    const c = cmpString(x[i], y[i]);
    if (c) return c;
  }
  return x.length - y.length;
}
export function compare(a: Value, b: Value): number {
  const r = rank(a),
    s = rank(b);
  if (r !== s) return r - s;
  switch (r) {
    case 0:
      return 0;
    case 1:
      return three(a.booleanValue!, b.booleanValue!);
    case 2:
      return cmpNumber(a, b);
    case 3: {
      const x = timeKey(a.timestampValue!),
        y = timeKey(b.timestampValue!);
      return x[0] - y[0] || x[1] - y[1];
    }
    case 5:
      return cmpString(a.stringValue!, b.stringValue!);
    case 6:
      return Buffer.compare(Buffer.from(a.bytesValue!, 'base64'), Buffer.from(b.bytesValue!, 'base64'));
    case 7:
      return cmpName(a.referenceValue!, b.referenceValue!);
    case 8:
      return (
        three(a.geoPointValue!.latitude ?? 0, b.geoPointValue!.latitude ?? 0) ||
        three(a.geoPointValue!.longitude ?? 0, b.geoPointValue!.longitude ?? 0)
      );
    case 9:
      return cmpArray(a.arrayValue!.values ?? [], b.arrayValue!.values ?? []);
    case 10: {
      const x = a.mapValue!.fields!.value?.arrayValue?.values ?? [],
        y = b.mapValue!.fields!.value?.arrayValue?.values ?? [];
      return x.length - y.length || cmpArray(x, y);
    }
    default:
      return cmpMap(a.mapValue!.fields ?? {}, b.mapValue!.fields ?? {});
  }
}
function cmpArray(x: Value[], y: Value[]): number {
  for (let i = 0; i < Math.min(x.length, y.length); i++) {
    const c = compare(x[i], y[i]);
    if (c) return c;
  }
  return x.length - y.length;
}
function cmpMap(a: Fields, b: Fields): number {
  const x = Object.keys(a).sort(cmpString),
    y = Object.keys(b).sort(cmpString);
  for (let i = 0; i < Math.min(x.length, y.length); i++) {
    const c = cmpString(x[i], y[i]) || compare(a[x[i]], b[y[i]]);
    if (c) return c;
  }
  return x.length - y.length;
}
export const equal = (a: Value, b: Value) => rank(a) === rank(b) && compare(a, b) === 0;

/** `a.b`.c  ->  ['a.b','c'] */
export function splitPath(path: string): string[] {
  const out: string[] = [];
  let cur = '',
    quoted = false;
  for (let i = 0; i < path.length; i++) {
    const ch = path[i];
    if (ch === '\\') cur += path[++i];
    else if (ch === '`') quoted = !quoted;
    else if (ch === '.' && !quoted) {
      out.push(cur);
      cur = '';
    } else cur += ch;
  }
  out.push(cur);
  return out;
}
export function getField(fields: Fields, path: string[]): Value | undefined {
  let v: Value | undefined = Object.hasOwn(fields, path[0]) ? fields[path[0]] : undefined;
  for (let i = 1; i < path.length && v; i++) {
    const f: Fields | undefined = v.mapValue?.fields;
    v = f && Object.hasOwn(f, path[i]) ? f[path[i]] : undefined;
  }
  return v;
}
/** Copies along the path, so that the old document stays as it was. */
export function setField(fields: Fields, path: string[], value: Value | undefined): Fields {
  const [head, ...rest] = path;
  const copy = { ...fields };
  if (!rest.length) {
    if (value === undefined) delete copy[head];
    else copy[head] = value;
    return copy;
  }
  const inner = copy[head]?.mapValue?.fields;
  if (!inner && value === undefined) return copy;
  copy[head] = { mapValue: { fields: setField(inner ?? {}, rest, value) } };
  return copy;
}
