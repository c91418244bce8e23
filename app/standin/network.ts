/*
 * Offers Node's fetch and HTTP requests in the shape the program expects, together with bare
 * substitutes for a session and an updater. A request's `emit` is wrapped so that a redirecting
 * response reaches listeners as a 'redirect' event instead of 'response'.
 */
import { EventEmitter } from 'node:events';
import * as http from 'node:http';
import * as https from 'node:https';

type Options = http.RequestOptions & { session?: unknown; redirect?: unknown };

function redirectOf(response: http.IncomingMessage, { protocol, hostname, port, path }: Options) {
  const { statusCode = 0, headers } = response;
  // A 3xx status without a location, such as 304, counts as an ordinary response.
  if (statusCode < 300 || statusCode >= 400 || !headers.location) return null;
  return new URL(headers.location, `${protocol}//${hostname}:${port ?? ''}${path}`).href;
}

export const net = {
  fetch: globalThis.fetch,
  /** Node's own request, which tells of a redirect as the runtime's does. */
  request({ session: _session, redirect: _redirect, ...options }: Options) {
    const request = (options.protocol === 'https:' ? https : http).request(options);
    const emit = request.emit.bind(request);
    request.emit = (event: string, ...args: unknown[]) => {
      const response = args[0] as http.IncomingMessage;
      const target = event === 'response' ? redirectOf(response, options) : null;
      if (!target) return emit(event, ...args);
      // Nobody else will read this body; unread, it would keep the connection occupied.
      response.resume();
      return emit('redirect', response.statusCode, options.method, target);
    };
    return request;
  },
};

// Only the updater asks for these two.
export const session = { fromPartition: () => ({}) };
export const autoUpdater = new EventEmitter();
