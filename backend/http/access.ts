import type { IncomingHttpHeaders } from 'node:http';
import { HttpError } from './httpError.js';

const LOOPBACK_HOST = /^(127\.0\.0\.1|localhost|\[::1\])(:\d+)?$/;
/** The only addresses that the backend's own pages call. */
const OWN_PAGES = '/emulator/auth/';
/** What a browser may open or embed without saying where from: links, pictures, scripts. */
const OPEN_TO_LINKS = /^\/(emulator\/auth|v0\/b|[\w-]+\.appspot\.com)\//;
/** Addresses of the server library for files; it sends no token there. */
const SERVER_FILES = /^(\/(upload|download)?(\/?storage\/v1))?\/b\//;

/**
 * Every web page open on this machine can send requests to the loopback address. A browser tells the truth about
 * where a request comes from, so these headers decide. Throws when the request is refused.
 */
export function checkAccess(headers: IncomingHttpHeaders, path: string, origins: readonly string[]): void {
  const { host = '', origin, authorization = '' } = headers;
  // A foreign name that resolves to this machine would make its page look like ours.
  if (!LOOPBACK_HOST.test(host)) throw new HttpError(403, 'This host name is not served.');
  const ownPage = origin === `http://${host}` && path.startsWith(OWN_PAGES);
  if (origin !== undefined && !ownPage && !origins.includes(origin))
    throw new HttpError(403, 'This origin may not use the backend.');
  const fromBrowser = origin !== undefined || headers['sec-fetch-site'] !== undefined;
  if (fromBrowser && origin === undefined && !OPEN_TO_LINKS.test(path))
    throw new HttpError(403, 'This address cannot be opened in a browser.');
  if (fromBrowser && (/\bowner$/i.test(authorization.trim()) || SERVER_FILES.test(path)))
    throw new HttpError(403, 'Only the server library may do this.');
  // Old browsers leave out both headers on a link or picture, but none can add this one there.
  if (SERVER_FILES.test(path) && headers['x-goog-api-client'] === undefined)
    throw new HttpError(403, 'Only the server library may do this.');
}

/** `Bearer owner` is how the server library shows itself to a local backend. */
export const isServerLibrary = (authorization: string | undefined): boolean =>
  authorization === 'Bearer owner';
