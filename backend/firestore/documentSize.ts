import { idsBelowRoot } from './documentName.js';
import type { Doc, Fields, Value } from './types.js';

/** Bytes as the hosted backend counts them, which are not those on our disk. */
export function documentSize({ name, fields }: Pick<Doc, 'name' | 'fields'>): number {
  return nameSize(name) + fieldsSize(fields) + 32;
}

/** The entries of its maps and lists, however deep. */
export const entriesIn = (content: Fields | Value[]): number =>
  Object.values(content).reduce(
    (sum, { mapValue, arrayValue }: Value) =>
      sum + 1 + entriesIn(mapValue?.fields ?? arrayValue?.values ?? []),
    0,
  );

const textSize = (text: string) => Buffer.byteLength(text) + 1;
const nameSize = (name: string) => idsBelowRoot(name).reduce((sum, id) => sum + textSize(id), 16);

function fieldsSize(fields: Fields): number {
  let size = 0;
  for (const name in fields) size += textSize(name) + valueSize(fields[name]!);
  return size;
}

function valueSize(value: Value): number {
  if (value.stringValue !== undefined) return textSize(value.stringValue);
  if (value.mapValue) return fieldsSize(value.mapValue.fields ?? {});
  if (value.arrayValue)
    return (value.arrayValue.values ?? []).reduce((sum, item) => sum + valueSize(item), 0);
  if (value.bytesValue !== undefined) return Buffer.byteLength(value.bytesValue, 'base64');
  if (value.referenceValue !== undefined) return nameSize(value.referenceValue);
  if (value.geoPointValue) return 16;
  return 'nullValue' in value || 'booleanValue' in value ? 1 : 8;
}
