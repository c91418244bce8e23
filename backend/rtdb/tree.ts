import { createHash } from 'node:crypto';

/** A node is null, a leaf (string, number, boolean) or a non-empty object of nodes. */
export type Node = null | string | number | boolean | { [key: string]: Node };
export const split = (path: string): string[] => path.split('/').filter(Boolean).map(decodeSafe);
const decodeSafe = (s: string) => {
  try {
    return decodeURIComponent(s);
  } catch {
    return s;
  }
};
export const isTree = (n: Node | undefined): n is { [key: string]: Node } =>
  typeof n === 'object' && n !== null;

/** Takes what a client sent: resolves server values, drops nulls and empty objects, makes arrays objects. */
export function clean(input: any, now: number, old: Node): Node {
  if (input === null || input === undefined || typeof input !== 'object') return input ?? null;
  if ('.sv' in input) {
    const sv = input['.sv'];
    if (sv === 'timestamp') return now;
    return (typeof old === 'number' ? old : 0) + Number(sv.increment);
  }
  if ('.value' in input) return clean(input['.value'], now, old);
  const out: { [key: string]: Node } = {};
  for (const [k, v] of Object.entries(input)) {
    if (k === '.priority') continue; // priorities are not kept
    const n = clean(v, now, isTree(old) ? (old[k] ?? null) : null);
    if (n !== null) out[k] = n;
  }
  return Object.keys(out).length ? out : null;
}
export function get(root: Node, path: string[]): Node {
  let n: Node | undefined = root;
  for (const k of path) n = isTree(n) && Object.hasOwn(n, k) ? n[k] : null;
  return n ?? null;
}
export function set(root: Node, path: string[], value: Node): Node {
  if (!path.length) return value;
  const [k, ...rest] = path;
  const copy = isTree(root) ? { ...root } : {};
  const child = set(isTree(root) ? (root[k] ?? null) : null, rest, value);
  if (child === null) delete copy[k];
  else copy[k] = child;
  return Object.keys(copy).length ? copy : null;
}

const asInt = (s: string) =>
  /^(0|-?[1-9]\d{0,9})$/.test(s) && Math.abs(Number(s)) <= 2147483648 ? Number(s) : null;
export function cmpKey(a: string, b: string): number {
  if (a === b) return 0;
  const x = asInt(a),
    y = asInt(b);
  if (x !== null) return y !== null ? x - y : -1;
  if (y !== null) return 1;
  return a < b ? -1 : 1;
}
const rank = (n: Node) =>
  n === null
    ? 0
    : n === false
      ? 1
      : n === true
        ? 2
        : typeof n === 'number'
          ? 3
          : typeof n === 'string'
            ? 4
            : 5;
export function cmpValue(a: Node, b: Node): number {
  const r = rank(a) - rank(b);
  if (r || a === b || isTree(a)) return r;
  return (a as any) < (b as any) ? -1 : 1;
}

/** The hash a client sends with a transaction: SHA-1 over the children in key order, base64; '' for nothing. */
export function hash(n: Node): string {
  if (n === null) return '';
  let text = '';
  if (isTree(n)) for (const k of Object.keys(n).sort(cmpKey)) text += `:${k}:${hash(n[k])}`;
  else if (typeof n === 'number') {
    const b = Buffer.alloc(8);
    b.writeDoubleBE(n);
    text = `number:${b.toString('hex')}`;
  } else text = `${typeof n}:${n}`;
  return createHash('sha1').update(text, 'utf8').digest('base64');
}

export interface WireQuery {
  sp?: Node;
  sn?: string;
  sin?: boolean;
  ep?: Node;
  en?: string;
  ein?: boolean;
  l?: number;
  vf?: 'l' | 'r';
  i?: string;
}
export function window(n: Node, q: WireQuery): Node {
  if (!isTree(n)) return n;
  const index = q.i ?? '.priority';
  const path = split(index);
  const value = (k: string): Node =>
    index === '.key' ? k : index === '.value' ? n[k] : index === '.priority' ? null : get(n[k], path);
  const cmp = (v: Node, k: string, v2: Node, k2: string | undefined) =>
    index === '.key' ? cmpKey(k, String(v2)) : cmpValue(v, v2) || (k2 === undefined ? 0 : cmpKey(k, k2));
  let keys = Object.keys(n).sort(
    (a, b) =>
      cmpValue(index === '.key' ? null : value(a), index === '.key' ? null : value(b)) || cmpKey(a, b),
  );
  if (q.sp !== undefined)
    keys = keys.filter((k) => {
      const c = cmp(value(k), k, q.sp!, q.sn);
      return q.sin === false ? c > 0 : c >= 0;
    });
  if (q.ep !== undefined)
    keys = keys.filter((k) => {
      const c = cmp(value(k), k, q.ep!, q.en);
      return q.ein === false ? c < 0 : c <= 0;
    });
  if (q.l) keys = q.vf === 'r' ? keys.slice(-q.l) : keys.slice(0, q.l);
  return keys.length ? Object.fromEntries(keys.map((k) => [k, n[k]])) : null;
}
