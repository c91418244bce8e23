/** A place in the tree: nothing, a leaf, or a non-empty object of places. */
export type Data = null | string | number | boolean | DataObject;
export interface DataObject {
  [key: string]: Data;
}
export type Path = readonly string[];
export type DataChange = readonly [path: Path, value: Data];

const DEEPEST = 32;
const LONGEST_KEY = 768;
// biome-ignore lint/suspicious/noControlCharactersInRegex: control characters are what is refused
const BAD_KEY = /[.#$[\]/\u0000-\u001f\u007f]/;

/** A refusal whose text the client library turns into its error code. */
export class Refusal extends Error {}

export const isObject = (data: unknown): data is DataObject => typeof data === 'object' && data !== null;

/** Paths travel as they are, without any encoding. */
export function parsePath(text: unknown): string[] {
  if (typeof text !== 'string') throw new Refusal('invalid_path');
  const path = text.split('/').filter((key) => key !== '');
  path.forEach(checkKey);
  if (path.length > DEEPEST) throw new Refusal('invalid_path');
  return path;
}

export const isWithin = (path: Path, parent: Path): boolean => parent.every((key, i) => path[i] === key);

export function getAt(root: Data, path: Path): Data {
  let place: Data = root;
  for (const key of path) place = isObject(place) && Object.hasOwn(place, key) ? place[key]! : null;
  return place;
}

/** The tree with some places changed. Each object on the way is copied once, everything else shared with the old tree. */
export function withChanges(tree: Data, changes: readonly DataChange[]): Data {
  const copies = new Set<Data>();
  const withChange = (place: Data, [key, ...rest]: Path, value: Data): Data => {
    if (key === undefined) return value;
    const copy = !isObject(place) ? {} : copies.has(place) ? place : { ...place };
    copies.add(copy);
    const child = withChange(getAt(copy, [key]), rest, value);
    if (child !== null) copy[key] = child;
    else if (Object.hasOwn(copy, key)) delete copy[key];
    return child !== null || Object.keys(copy).length ? copy : null;
  };
  return changes.reduce((root, [path, value]) => withChange(root, path, value), tree);
}

/**
 * Makes data of what a client sent: fills in server values, drops what is empty, turns lists into objects.
 * Priorities are not kept.
 */
export function readData(input: unknown, now: number, before: Data, depth = 0): Data {
  if (input === null || input === undefined) return null;
  if (typeof input === 'string' || typeof input === 'number' || typeof input === 'boolean') return input;
  if (typeof input !== 'object' || depth > DEEPEST) throw new Refusal('invalid_data');
  if ('.sv' in input) return serverValue(input['.sv'], now, before);
  if ('.value' in input) return readData(input['.value'], now, before, depth + 1);
  const data: DataObject = {};
  for (const [key, value] of Object.entries(input)) {
    if (key === '.priority') continue;
    checkKey(key);
    const child = readData(value, now, getAt(before, [key]), depth + 1);
    if (child !== null) data[key] = child;
  }
  return Object.keys(data).length ? data : null;
}

function serverValue(kind: unknown, now: number, before: Data): Data {
  if (kind === 'timestamp') return now;
  const by = isObject(kind) ? kind.increment : undefined;
  if (typeof by !== 'number') throw new Refusal('invalid_data');
  return (typeof before === 'number' ? before : 0) + by;
}

function checkKey(key: string): void {
  if (key === '__proto__' || BAD_KEY.test(key) || Buffer.byteLength(key) > LONGEST_KEY)
    throw new Refusal('invalid_path');
}
