import { RpcError } from './rpcError.js';
import type { Fields, Value } from './types.js';

/** "`a.b`.c" names the fields "a.b" and, in it, "c". */
export function parseFieldPath(path: string): string[] {
  const segments: string[] = [];
  let segment = '';
  let quoted = false;
  for (let i = 0; i < path.length; i++) {
    const char = path[i];
    if (char === '\\') segment += path[++i] ?? '';
    else if (char === '`') quoted = !quoted;
    else if (char === '.' && !quoted) {
      segments.push(segment);
      segment = '';
    } else segment += char;
  }
  segments.push(segment);
  if (quoted || segments.includes('')) throw new RpcError('INVALID_ARGUMENT', `Invalid field path: ${path}`);
  return segments;
}

export function getField(fields: Fields, path: readonly string[]): Value | undefined {
  let inner: Fields | undefined = fields;
  let value: Value | undefined;
  for (const segment of path) {
    value = inner && Object.hasOwn(inner, segment) ? inner[segment] : undefined;
    if (!value) return undefined;
    inner = value.mapValue?.fields;
  }
  return value;
}

/** Copies along the path, so that the old document stays as it was; `undefined` removes the field. */
export function setField(fields: Fields, path: readonly string[], value: Value | undefined): Fields {
  const [head, ...rest] = path as [string, ...string[]];
  const { [head]: old, ...copy } = fields;
  if (rest.length === 0) return value ? { ...copy, [head]: value } : copy;
  const inner = old?.mapValue?.fields;
  if (!inner && !value) return fields;
  return { ...copy, [head]: { mapValue: { fields: setField(inner ?? {}, rest, value) } } };
}

/** The document cut down to the named fields. */
export function pickFields(fields: Fields, paths: readonly string[]): Fields {
  let picked: Fields = {};
  for (const path of paths) {
    if (path === '__name__') continue;
    const segments = parseFieldPath(path);
    const value = getField(fields, segments);
    if (value) picked = setField(picked, segments, value);
  }
  return picked;
}
