import type { Account } from './accounts.js';
import { AuthError } from './authError.js';
import type { AuthContext } from './context.js';
import { type Body, emailOf, newPasswordOf, textOf, textsOf } from './input.js';
import { hashPassword } from './password.js';
import type { Session } from './tokens.js';

const DELETABLE: Record<string, Partial<Account>> = {
  DISPLAY_NAME: { displayName: undefined },
  PHOTO_URL: { photoUrl: undefined },
};

/** A new password or address ends every session that was begun before, but for the one that set it. */
export const endSessions = (account: Account, lasting?: Session): Partial<Account> => ({
  sessionGeneration: account.sessionGeneration + 1,
  lastingSession: lasting?.authTime,
  validSince: String(Math.floor(Date.now() / 1000)),
});

/** The part of an update that an account may make itself and the server library for it. */
export async function changeAccount(
  { accounts }: AuthContext,
  localId: string,
  body: Body,
  session?: Session,
): Promise<Account> {
  const email = emailOf(body);
  const password = newPasswordOf(body);
  const changes: Partial<Account> = {};
  const displayName = textOf(body, 'displayName', 256);
  const photoUrl = textOf(body, 'photoUrl');
  if (displayName !== undefined) changes.displayName = displayName;
  if (photoUrl !== undefined) changes.photoUrl = photoUrl;
  for (const attribute of textsOf(body, 'deleteAttribute')) Object.assign(changes, DELETABLE[attribute]);
  if (password) changes.passwordHash = await hashPassword(password);

  const account = accounts.get(localId);
  if (!account) throw new AuthError('USER_NOT_FOUND');
  const unlinked = textsOf(body, 'deleteProvider');
  if (unlinked.length) changes.providers = account.providers.filter((p) => !unlinked.includes(p.providerId));
  if (unlinked.includes('password')) changes.passwordHash = undefined;
  if (unlinked.includes('phone')) changes.phoneNumber = undefined;
  const newEmail = email !== undefined && email !== account.email;
  if (newEmail) {
    if (accounts.byEmail(email)) throw new AuthError('EMAIL_EXISTS');
    Object.assign(changes, { email, emailVerified: false });
  }
  if (password || newEmail) Object.assign(changes, endSessions(account, session));
  return accounts.update(localId, changes);
}
