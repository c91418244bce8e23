/**
 * A moment in a stored document: a timestamp of the client's library or of the server's, or what a cache leaves of one.
 * So only `readTime` reads it.
 */
export type StoredTime = { readonly seconds: number; readonly nanoseconds: number };

/**
 * A stored moment in milliseconds: the backend's timestamp, the plain object that a cache leaves of it, a number of
 * milliseconds, a date or ISO text. Null when it can't be read or is not there yet.
 */
export function readTime(value: unknown): number | null {
  if (value instanceof Date) return known(value.getTime());
  if (typeof value === 'number') return known(value);
  if (typeof value === 'string') return /^\d{4}-\d\d-\d\d/.test(value) ? known(Date.parse(value)) : null;
  if (typeof value !== 'object' || value === null) return null;
  const { toMillis, seconds, nanoseconds } = value as Record<string, unknown>;
  if (typeof toMillis === 'function') return known(toMillis.call(value));
  if (typeof seconds !== 'number') return null;
  return known(seconds * 1000 + (typeof nanoseconds === 'number' ? Math.floor(nanoseconds / 1e6) : 0));
}

/** Beyond these no calendar reaches, and writing such a date would fail. */
const known = (time: number) => (Math.abs(time) <= 8.64e15 ? time : null);
