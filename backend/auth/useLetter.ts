import { endSessions } from './accountChanges.js';
import type { Account } from './accounts.js';
import { AuthError } from './authError.js';
import type { AuthContext } from './context.js';
import { hashPassword } from './password.js';

export async function setForgottenPassword(auth: AuthContext, code: string, password: string): Promise<void> {
  const passwordHash = await hashPassword(password);
  const letter = auth.outbox.find(code, 'PASSWORD_RESET'); // it may have been used while the hash was made
  const account = accountOfLetter(auth, letter);
  auth.outbox.use(letter);
  // Whoever has read the letter owns the address.
  auth.accounts.update(account.localId, { passwordHash, emailVerified: true, ...endSessions(account) });
  auth.signIns.succeed(letter.email);
}

export function verifyEmail(auth: AuthContext, code: string): Account {
  const letter = auth.outbox.find(code, 'VERIFY_EMAIL');
  const account = accountOfLetter(auth, letter);
  auth.outbox.use(letter);
  return auth.accounts.update(account.localId, { emailVerified: true });
}

/** A letter to an address that the account has given up proves nothing. */
function accountOfLetter(auth: AuthContext, letter: { localId: string; email: string }): Account {
  const account = auth.accounts.get(letter.localId);
  if (account?.email !== letter.email) throw new AuthError('INVALID_OOB_CODE');
  return account;
}
