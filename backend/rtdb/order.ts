import { type Data, isObject } from './data.js';

/** Keys that are 32-bit numbers come first, by size; then all others as text. */
export function compareKeys(a: string, b: string): number {
  if (a === b) return 0;
  const [x, y] = [asInteger(a), asInteger(b)];
  if (x !== null && y !== null) return x - y;
  if (x !== null || y !== null) return x !== null ? -1 : 1;
  return a < b ? -1 : 1;
}

function asInteger(key: string): number | null {
  const value = Number(key);
  return /^(0|-?[1-9]\d{0,9})$/.test(key) && value >= -(2 ** 31) && value < 2 ** 31 ? value : null;
}

/** Nothing, false, true, numbers, texts, objects; objects are equal to each other. */
export function compareValues(a: Data, b: Data): number {
  const byKind = kindOf(a) - kindOf(b);
  if (byKind || a === b || isObject(a) || isObject(b)) return byKind;
  return a! < b! ? -1 : 1;
}

function kindOf(data: Data): number {
  if (data === null) return 0;
  if (typeof data === 'boolean') return data ? 2 : 1;
  if (typeof data === 'number') return 3;
  return typeof data === 'string' ? 4 : 5;
}
