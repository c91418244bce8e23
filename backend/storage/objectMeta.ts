import { HttpError } from '../http/httpError.js';

/** What clients read about a file; all numbers are texts. */
export interface ObjectMeta {
  name: string;
  bucket: string;
  generation: string;
  metageneration: string;
  contentType: string;
  timeCreated: string;
  updated: string;
  storageClass: 'STANDARD';
  size: string;
  md5Hash: string;
  crc32c: string;
  etag: string;
  /** Who knows one of these (comma-separated) may download without asking the rules. */
  downloadTokens: string;
  contentEncoding?: string;
  contentDisposition?: string;
  cacheControl?: string;
  contentLanguage?: string;
  metadata?: Record<string, string>;
}

/** The part that an uploader chooses. */
export type GivenMeta = Pick<
  ObjectMeta,
  'contentDisposition' | 'cacheControl' | 'contentLanguage' | 'contentEncoding' | 'metadata'
> & { contentType?: string };

const TEXTS = [
  'contentType',
  'contentDisposition',
  'cacheControl',
  'contentLanguage',
  'contentEncoding',
] as const;

/** Reads what came with an upload; unknown keys are left out. */
export function readGivenMeta(given: Record<string, unknown>): GivenMeta {
  const meta: GivenMeta = {};
  for (const key of TEXTS) {
    const value = given[key];
    if (value === undefined || value === null) continue;
    if (typeof value !== 'string' || value.length > 1024) throw new HttpError(400, `Invalid ${key}.`);
    meta[key] = value;
  }
  const custom = readCustom(given.metadata);
  if (custom) meta.metadata = dropNulls(custom);
  return meta;
}

/** A change to the metadata: null removes a value, and custom keys are merged one by one. */
export function mergeMeta(old: GivenMeta, patch: Record<string, unknown>): GivenMeta {
  const merged: GivenMeta = { ...readGivenMeta({ ...old, ...patch }) };
  const custom = patch.metadata === null ? {} : { ...old.metadata, ...readCustom(patch.metadata) };
  merged.metadata = dropNulls(custom);
  return merged;
}

function readCustom(value: unknown): Record<string, string | null> | undefined {
  if (value === undefined || value === null) return undefined;
  const valid =
    typeof value === 'object' &&
    !Array.isArray(value) &&
    Object.values(value).every((text) => text === null || typeof text === 'string');
  if (!valid) throw new HttpError(400, 'Custom metadata must be texts.');
  return value as Record<string, string | null>;
}

const dropNulls = (custom: Record<string, string | null>): Record<string, string> =>
  Object.fromEntries(Object.entries(custom).filter((entry): entry is [string, string] => entry[1] !== null));

const LONGEST_NAME = 1024;

/** The name of a file is only ever a key; still, it must be one that the hosted service takes too. */
export function checkObjectName(name: string | null | undefined): string {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is looked for
  const odd = !name || name === '.' || name === '..' || /[\u0000-\u001f\u007f]/.test(name);
  if (odd || Buffer.byteLength(name) > LONGEST_NAME) throw new HttpError(400, 'Invalid object name.');
  return name;
}
