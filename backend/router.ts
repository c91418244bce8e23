import type { IncomingMessage, ServerResponse } from 'node:http';
import { serveAuth } from './auth/service.js';
import { HttpError } from './http/httpError.js';
import type { Services } from './services.js';

type Serve = (
  services: Services,
  req: IncomingMessage,
  res: ServerResponse,
  address: URL,
  found: RegExpExecArray,
) => void | Promise<void>;

/** The first pattern that fits the path answers. */
const ROUTES: [pattern: RegExp, serve: Serve][] = [
  [
    /^\/google\.firestore\.v1\.Firestore\//,
    ({ firestore }, ...request) => firestore.channels.handle(...head(request)),
  ],
  [/^\/v1\/projects\/[^/]+\/databases\//, ({ firestore }, ...request) => firestore.rest(...head(request))],
  [
    /^\/emulator\/v1\/projects\/[^/]+\/schedules(?:\/([^/:]+):run)?$/,
    ({ functions }, req, res, _address, [, name]) => functions.serveSchedules(req, res, name),
  ],
  [
    /^\/(identitytoolkit|securetoken)\.googleapis\.com\/|^\/emulator\//,
    ({ auth }, ...request) => serveAuth(auth, ...head(request)),
  ],
  [/^\/[\w-]+\.appspot\.com\//, ({ serverStorage }, ...request) => serverStorage.serveLink(...head(request))],
  [/^\/v0\/b\//, ({ storage }, ...request) => storage.serve(...head(request))],
  [
    /^(\/(upload|download)?(\/?storage\/v1))?\/b\//,
    ({ serverStorage }, ...request) => serverStorage.serve(...head(request)),
  ],
  [
    /^\/[^/]+\/[a-z]+-[a-z]+\d+\/([\w-]+)$/,
    ({ functions }, req, res, _address, [, name]) => functions.serveCall(req, res, name!),
  ],
];

const head = ([req, res, address]: [IncomingMessage, ServerResponse, URL, RegExpExecArray]) =>
  [req, res, address] as const;

export async function route(
  services: Services,
  req: IncomingMessage,
  res: ServerResponse,
  address: URL,
): Promise<void> {
  for (const [pattern, serve] of ROUTES) {
    const found = pattern.exec(address.pathname);
    if (found) return serve(services, req, res, address, found);
  }
  throw new HttpError(404, 'Nothing is served at this address.');
}
