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

/** Field paths by their segments, so that a document is gone through once for all of them; null: the whole field. */
export type FieldMask = Map<string, FieldMask | null>;

export function fieldMask(paths: readonly string[]): FieldMask {
  const mask: FieldMask = new Map();
  for (const path of paths) {
    const segments = parseFieldPath(path);
    const last = segments.pop()!;
    let level: FieldMask | null = mask;
    for (const segment of segments) {
      if (!level.has(segment)) level.set(segment, new Map());
      level = level.get(segment)!;
      if (!level) break;
    }
    level?.set(last, null);
  }
  return mask;
}

/** The document cut down to the fields of the mask. */
export function pickFields(fields: Fields, mask: FieldMask): Fields {
  const picked: [string, Value][] = [];
  for (const [name, value] of Object.entries(fields)) {
    const inner = mask.get(name);
    if (inner === null) picked.push([name, value]);
    if (!inner || !value.mapValue) continue;
    const part = pickFields(value.mapValue.fields ?? {}, inner);
    if (Object.keys(part).length) picked.push([name, { mapValue: { fields: part } }]);
  }
  return Object.fromEntries(picked);
}
