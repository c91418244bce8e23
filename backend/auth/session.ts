import type { Account } from './accounts.js';
import { AuthError } from './authError.js';
import type { AuthContext } from './context.js';
import { type Body, textOf } from './input.js';
import { type Session, TOKEN_LIFE_SECONDS } from './tokens.js';

const RECENT_SECONDS = 5 * 60;

/** Tokens for a new sign-in, or new ones for a session that goes on. */
export function startSession(auth: AuthContext, account: Account, provider: string, going?: Session) {
  const session = going ?? { provider, authTime: Date.now() / 1000 };
  const current = going
    ? account
    : auth.accounts.update(account.localId, { lastLoginAt: String(Date.now()) });
  return {
    localId: current.localId,
    email: current.email,
    idToken: auth.tokens.idToken(current, session),
    refreshToken: auth.tokens.refreshToken(current, session),
    expiresIn: String(TOKEN_LIFE_SECONDS),
  };
}

/** The account whose token a call carries. */
export function whoCalls(auth: AuthContext, body: Body) {
  const claims = auth.tokens.verify(textOf(body, 'idToken', 16_384) ?? '');
  const account = claims && auth.accounts.get(claims.user_id);
  if (!account) throw new AuthError('TOKEN_EXPIRED'); // the client signs out on this code only
  return {
    account,
    session: { provider: claims.firebase.sign_in_provider, authTime: claims.auth_time } satisfies Session,
    /** For steps that a stolen, unlocked screen must not be able to take. */
    mustBeRecent() {
      // A sign-in "in the future" was made while the clock was ahead.
      if (Math.abs(Date.now() / 1000 - claims.auth_time) > RECENT_SECONDS)
        throw new AuthError('CREDENTIAL_TOO_OLD_LOGIN_AGAIN');
    },
  };
}
