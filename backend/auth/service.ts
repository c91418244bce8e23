import type { IncomingMessage, ServerResponse } from 'node:http';
import { isServerLibrary } from '../http/access.js';
import { HttpError } from '../http/httpError.js';
import { json, parseObject, readBody } from '../http/respond.js';
import { ADMIN_CALLS } from './adminCalls.js';
import { AuthError } from './authError.js';
import { CLIENT_CALLS } from './clientCalls.js';
import type { AuthContext } from './context.js';
import type { Body } from './input.js';
import { serveLetterPage } from './pages/letterPage.js';
import { POPUP_BRIDGE } from './pages/popupBridge.js';
import { serveTestSignIn } from './pages/testSignInPage.js';

const MAX_BODY = 256 * 1024;

/** Pages, the operator's outbox, and the sign-in calls of the browser's and the server's library. */
export async function serveAuth(
  auth: AuthContext,
  req: IncomingMessage,
  res: ServerResponse,
  { pathname, searchParams }: URL,
): Promise<void> {
  if (pathname === '/emulator/auth/gapi.js') {
    res.writeHead(200, { 'Content-Type': 'text/javascript; charset=utf-8' }).end(POPUP_BRIDGE);
    return;
  }
  if (pathname === '/emulator/auth/handler') return serveTestSignIn(auth, req, res, searchParams);
  if (pathname === '/emulator/auth/action') return serveLetterPage(auth, req, res, searchParams);
  const asServer = isServerLibrary(req.headers.authorization);
  if (/^\/emulator\/v1\/projects\/[^/]+\/oobCodes$/.test(pathname)) {
    if (!asServer) throw new HttpError(403, 'Only the operator reads the outbox.');
    return json(res, 200, { oobCodes: lettersForOperator(auth) });
  }
  const method = pathname.split('/').at(-1)!;
  const ofProject = /\/v1\/projects\/[^/]+\/accounts/.test(pathname);
  if (ofProject && !asServer) throw new HttpError(403, 'Only the server library may do this.');
  const calls = ofProject ? ADMIN_CALLS : CLIENT_CALLS;
  try {
    if (!Object.hasOwn(calls, method)) throw new AuthError('OPERATION_NOT_ALLOWED');
    json(res, 200, await calls[method]!(auth, await readCall(req, method), searchParams));
  } catch (error) {
    if (!(error instanceof AuthError)) throw error;
    const { message } = error;
    json(res, 400, {
      error: { code: 400, message, errors: [{ message, reason: 'invalid', domain: 'global' }] },
    });
  }
}

/** The token refresh comes as a form, everything else as JSON. */
async function readCall(req: IncomingMessage, method: string): Promise<Body> {
  const text = (await readBody(req, MAX_BODY)).toString('utf8');
  return method === 'token' ? Object.fromEntries(new URLSearchParams(text)) : parseObject(text || '{}');
}

const lettersForOperator = ({ outbox }: AuthContext) =>
  outbox.waiting().map(({ email, kind, code, link, expires }) => ({
    email,
    requestType: kind,
    oobCode: code,
    oobLink: link,
    expires: new Date(expires).toISOString(),
  }));
