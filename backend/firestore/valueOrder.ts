import type { Fields, Value } from './types.js';

/** Values of different types sort by type first. Integers and doubles share a place and compare by value. */
const TYPE_ORDER: Record<string, number> = {
  nullValue: 0,
  booleanValue: 1,
  integerValue: 2,
  doubleValue: 2,
  timestampValue: 3,
  stringValue: 4,
  bytesValue: 5,
  referenceValue: 6,
  geoPointValue: 7,
  arrayValue: 8,
  mapValue: 10,
};
const VECTOR = 9;

export function typeOrder(value: Value): number {
  for (const kind in value)
    return kind === 'mapValue' && isVector(value) ? VECTOR : (TYPE_ORDER[kind] ?? Number.NaN);
  return Number.NaN;
}

const isVector = (value: Value) => value.mapValue?.fields?.__type__?.stringValue === '__vector__';
export const isNumber = (value: Value) => 'integerValue' in value || 'doubleValue' in value;
export const toNumber = (value: Value) => Number(value.integerValue ?? value.doubleValue);

export function compareValues(a: Value, b: Value): number {
  const type = typeOrder(a);
  const difference = type - typeOrder(b);
  if (difference) return difference;
  switch (type) {
    case 0:
      return 0;
    case 1:
      return Number(a.booleanValue) - Number(b.booleanValue);
    case 2:
      return compareNumbers(a, b);
    case 3:
      // Stored timestamps all have the same length, so their text sorts like the time.
      return compareRaw(a.timestampValue!, b.timestampValue!);
    case 4:
      return compareStrings(a.stringValue!, b.stringValue!);
    case 5:
      return Buffer.compare(Buffer.from(a.bytesValue!, 'base64'), Buffer.from(b.bytesValue!, 'base64'));
    case 6:
      return compareNames(a.referenceValue!, b.referenceValue!);
    case 7:
      return (
        (a.geoPointValue!.latitude ?? 0) - (b.geoPointValue!.latitude ?? 0) ||
        (a.geoPointValue!.longitude ?? 0) - (b.geoPointValue!.longitude ?? 0)
      );
    case 8:
      return compareLists(a.arrayValue!.values ?? [], b.arrayValue!.values ?? []);
    case VECTOR: {
      const [x, y] = [dimensions(a), dimensions(b)];
      return x.length - y.length || compareLists(x, y);
    }
    default:
      return compareMaps(a.mapValue!.fields ?? {}, b.mapValue!.fields ?? {});
  }
}

export const equalValues = (a: Value, b: Value) => compareValues(a, b) === 0;

/** The same text for equal stored values, so that long lists need not be compared one by one. */
export function valueKey(value: Value): string {
  if (isNumber(value)) {
    const number = toNumber(value);
    return value.integerValue ?? String(Number.isInteger(number) ? BigInt(number) : number);
  }
  if (value.arrayValue) return `[${(value.arrayValue.values ?? []).map(valueKey).join()}]`;
  if (!value.mapValue) return JSON.stringify(value);
  const fields = Object.entries(value.mapValue.fields ?? {});
  return `{${fields.map(([name, inner]) => `${JSON.stringify(name)}:${valueKey(inner)}`).join()}}`;
}

const compareRaw = (a: string | number | bigint, b: string | number | bigint) => (a < b ? -1 : a > b ? 1 : 0);
const dimensions = (vector: Value) => vector.mapValue?.fields?.value?.arrayValue?.values ?? [];

/** Strings sort by code point, not by UTF-16 unit: the two differ for characters outside the basic plane. */
export function compareStrings(a: string, b: string): number {
  return a === b
    ? 0
    : compareUnits(a, b, (unit) => (unit >= 0xd800 && unit <= 0xdfff ? unit + 0x10000 : unit));
}

/** Where the server library's deletion of a collection begins: numbers as ids come before all texts. */
const LOWEST_ID = '__id-9223372036854775808__';
const beforeTexts = (name: string) => (name.endsWith(LOWEST_ID) ? name.slice(0, -LOWEST_ID.length) : name);

/** Document names sort segment by segment, so a slash comes before every other character. */
function compareNames(a: string, b: string): number {
  return compareUnits(beforeTexts(a), beforeTexts(b), (unit) => (unit === 0x2f ? -1 : unit));
}

function compareUnits(a: string, b: string, weight: (unit: number) => number): number {
  const length = Math.min(a.length, b.length);
  for (let i = 0; i < length; i++) {
    const x = a.charCodeAt(i);
    const y = b.charCodeAt(i);
    if (x !== y) return weight(x) - weight(y);
  }
  return a.length - b.length;
}

function compareNumbers(a: Value, b: Value): number {
  const x = toNumber(a);
  const y = toNumber(b);
  if (Number.isNaN(x) || Number.isNaN(y)) return Number(Number.isNaN(y)) - Number(Number.isNaN(x));
  const exact = a.integerValue !== undefined && b.integerValue !== undefined;
  if (exact && !(Number.isSafeInteger(x) && Number.isSafeInteger(y)))
    return compareRaw(BigInt(a.integerValue!), BigInt(b.integerValue!));
  return compareRaw(x, y);
}

function compareLists(a: Value[], b: Value[]): number {
  for (let i = 0; i < a.length && i < b.length; i++) {
    const order = compareValues(a[i]!, b[i]!);
    if (order) return order;
  }
  return a.length - b.length;
}

function compareMaps(a: Fields, b: Fields): number {
  const x = Object.keys(a).sort(compareStrings);
  const y = Object.keys(b).sort(compareStrings);
  for (let i = 0; i < x.length && i < y.length; i++) {
    const order = compareStrings(x[i]!, y[i]!) || compareValues(a[x[i]!]!, b[y[i]!]!);
    if (order) return order;
  }
  return x.length - y.length;
}
