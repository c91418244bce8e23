import { changeAccount, endSessions } from './accountChanges.js';
import type { Account } from './accounts.js';
import { accountView } from './accountView.js';
import { AuthError } from './authError.js';
import type { AuthContext } from './context.js';
import { type Body, emailOf, flagOf, newPasswordOf, required, textOf, textsOf } from './input.js';
import { isLetterKind } from './outbox.js';
import { hashPassword } from './password.js';

type Call = (auth: AuthContext, body: Body, query: URLSearchParams) => unknown;

/** What the server library may call, by the last part of the address. */
export const ADMIN_CALLS: Record<string, Call> = {
  accounts: create,
  'accounts:lookup': lookup,
  'accounts:update': update,
  'accounts:delete': (auth, body) => {
    const localId = required(textOf(body, 'localId', 128), 'MISSING_LOCAL_ID');
    if (!auth.accounts.get(localId)) throw new AuthError('USER_NOT_FOUND');
    auth.accounts.remove(localId);
    return {};
  },
  'accounts:batchDelete': (auth, body) => {
    for (const localId of textsOf(body, 'localIds')) auth.accounts.remove(localId);
    return {};
  },
  'accounts:batchGet': list,
  'accounts:sendOobCode': makeLink,
};

async function create(auth: AuthContext, body: Body): Promise<unknown> {
  const localId = textOf(body, 'localId', 128);
  const email = emailOf(body);
  const password = newPasswordOf(body);
  const passwordHash = password && (await hashPassword(password));
  if (localId && auth.accounts.get(localId)) throw new AuthError('DUPLICATE_LOCAL_ID');
  if (email && auth.accounts.byEmail(email)) throw new AuthError('EMAIL_EXISTS');
  const account = auth.accounts.create({
    ...(localId && { localId }),
    ...(passwordHash && { passwordHash }),
    email,
    emailVerified: flagOf(body, 'emailVerified') ?? false,
    displayName: textOf(body, 'displayName', 256),
    photoUrl: textOf(body, 'photoUrl'),
    phoneNumber: textOf(body, 'phoneNumber', 32),
    disabled: flagOf(body, 'disabled') ?? false,
  });
  return { localId: account.localId };
}

function lookup({ accounts }: AuthContext, body: Body): unknown {
  const found = [
    ...textsOf(body, 'localId').map((id) => accounts.get(id)),
    ...textsOf(body, 'email').map((email) => accounts.byEmail(email)),
  ].filter((account) => account !== undefined);
  return found.length ? { users: found.map(accountView) } : {};
}

async function update(auth: AuthContext, body: Body): Promise<unknown> {
  const localId = required(textOf(body, 'localId', 128), 'MISSING_LOCAL_ID');
  const changes: Partial<Account> = {};
  const customAttributes = textOf(body, 'customAttributes', 1000);
  const disabled = flagOf(body, 'disableUser');
  const emailVerified = flagOf(body, 'emailVerified');
  const phoneNumber = textOf(body, 'phoneNumber', 32);
  if (customAttributes !== undefined) changes.customAttributes = customAttributes;
  if (disabled !== undefined) changes.disabled = disabled;
  if (emailVerified !== undefined) changes.emailVerified = emailVerified;
  if (phoneNumber !== undefined) changes.phoneNumber = phoneNumber;
  const account = await changeAccount(auth, localId, body);
  if (body.validSince !== undefined) Object.assign(changes, endSessions(account));
  return accountView(auth.accounts.update(localId, changes));
}

function list({ accounts }: AuthContext, _body: Body, query: URLSearchParams): unknown {
  const most = Number(query.get('maxResults')) || 1000;
  const start = Number(query.get('nextPageToken')) || 0;
  const all = accounts.all();
  const more = start + most < all.length;
  return {
    users: all.slice(start, start + most).map(accountView),
    ...(more && { nextPageToken: String(start + most) }),
  };
}

/** The server library sends its letters itself and only asks for the link. */
function makeLink(auth: AuthContext, body: Body): unknown {
  if (!isLetterKind(body.requestType)) throw new AuthError('OPERATION_NOT_ALLOWED');
  const email = required(emailOf(body), 'MISSING_EMAIL');
  const account = auth.accounts.byEmail(email);
  if (!account) throw new AuthError('EMAIL_NOT_FOUND');
  const letter = auth.outbox.write(body.requestType, account, textOf(body, 'continueUrl'));
  return { email, oobCode: letter.code, oobLink: letter.link };
}
