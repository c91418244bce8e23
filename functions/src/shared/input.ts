import { HttpsError } from 'firebase-functions/https';

export const invalid = (message: string) => new HttpsError('invalid-argument', message);

/** The payload's text fields, trimmed. */
export function readTexts<Name extends string>(data: unknown, ...names: Name[]): Record<Name, string> {
  const given = (data ?? {}) as Record<string, unknown>;
  return Object.fromEntries(names.map((name) => [name, readText(given[name], name)])) as Record<Name, string>;
}

function readText(value: unknown, name: string): string {
  if (typeof value !== 'string') throw invalid(`Eksik veya hatalı bilgi: ${name}`);
  if (value.length > 1000) throw invalid(`Bilgi çok uzun: ${name}`);
  return value.trim();
}

/** Whether an id from a payload may become a part of a path, in the document store and the realtime tree. */
export const isPathSegment = (text: unknown): text is string =>
  typeof text === 'string' && /^(?!__.*__$)[^/.#$[\]\s\p{C}]{1,200}$/u.test(text);

/** For functions without a payload. */
export const readNothing = () => ({});
