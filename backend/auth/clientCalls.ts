import { changeAccount } from './accountChanges.js';
import { accountView } from './accountView.js';
import { AuthError } from './authError.js';
import type { AuthContext } from './context.js';
import { signInWithGoogle } from './googleSignIn.js';
import { type Body, emailOf, newPasswordOf, required, textOf } from './input.js';
import { isLetterKind } from './outbox.js';
import { hashPassword, passwordFits } from './password.js';
import { startSession, whoCalls } from './session.js';
import { setForgottenPassword, verifyEmail } from './useLetter.js';

type Call = (auth: AuthContext, body: Body) => unknown;

/** What the browser's client library may call, by the last part of the address. */
export const CLIENT_CALLS: Record<string, Call> = {
  'accounts:signUp': signUp,
  'accounts:signInWithPassword': signInWithPassword,
  'accounts:signInWithIdp': signInWithGoogle,
  'accounts:lookup': (auth, body) => ({ users: [accountView(whoCalls(auth, body).account)] }),
  'accounts:update': update,
  'accounts:delete': deleteOwnAccount,
  'accounts:sendOobCode': sendLetter,
  'accounts:resetPassword': resetPassword,
  token: refresh,
};

async function signUp(auth: AuthContext, body: Body): Promise<unknown> {
  // With a token it adds a password to the account that is signed in.
  if (textOf(body, 'idToken', 16_384)) return update(auth, { ...body, returnSecureToken: true });
  const email = required(emailOf(body), 'ADMIN_ONLY_OPERATION');
  const password = required(newPasswordOf(body), 'MISSING_PASSWORD');
  const passwordHash = await hashPassword(password);
  if (auth.accounts.byEmail(email)) throw new AuthError('EMAIL_EXISTS');
  const displayName = textOf(body, 'displayName', 256);
  const account = auth.accounts.create({ email, emailVerified: false, passwordHash, displayName });
  // By its kind the client library tells a new account from an old one.
  return { kind: 'identitytoolkit#SignupNewUserResponse', ...startSession(auth, account, 'password') };
}

async function signInWithPassword(auth: AuthContext, body: Body): Promise<unknown> {
  const email = required(emailOf(body), 'MISSING_EMAIL');
  const password = required(textOf(body, 'password', 4096), 'MISSING_PASSWORD');
  if (!auth.signIns.begin(email)) throw new AuthError('TOO_MANY_ATTEMPTS_TRY_LATER');
  const tried = auth.accounts.byEmail(email)?.passwordHash;
  const fits = await passwordFits(password, tried);
  const account = auth.accounts.byEmail(email);
  if (!fits || !account || account.passwordHash !== tried) throw new AuthError('INVALID_LOGIN_CREDENTIALS');
  auth.signIns.succeed(email);
  if (account.disabled) throw new AuthError('USER_DISABLED');
  return {
    registered: true,
    displayName: account.displayName ?? '',
    ...startSession(auth, account, 'password'),
  };
}

async function update(auth: AuthContext, body: Body): Promise<unknown> {
  const code = textOf(body, 'oobCode');
  if (code) return accountView(verifyEmail(auth, code));
  const { account, session, mustBeRecent } = whoCalls(auth, body);
  if (body.password !== undefined || body.email !== undefined) mustBeRecent();
  const changed = await changeAccount(auth, account.localId, body, session);
  const ended = changed.sessionGeneration !== account.sessionGeneration;
  // The sessions that a new password ends include the caller's own: it goes on with new tokens.
  const going = ended ? undefined : session;
  const tokens =
    ended || body.returnSecureToken === true ? startSession(auth, changed, session.provider, going) : {};
  return { ...accountView(changed), ...tokens };
}

function deleteOwnAccount(auth: AuthContext, body: Body): unknown {
  const { account, mustBeRecent } = whoCalls(auth, body);
  mustBeRecent();
  auth.accounts.remove(account.localId);
  return {};
}

function refresh(auth: AuthContext, body: Body): unknown {
  const known = auth.tokens.readRefreshToken(textOf(body, 'refresh_token', 16_384) ?? '');
  if (!known) throw new AuthError('TOKEN_EXPIRED');
  const { account, session } = known;
  if (account.disabled) throw new AuthError('USER_DISABLED');
  const tokens = startSession(auth, account, session.provider, session);
  return {
    access_token: tokens.idToken,
    id_token: tokens.idToken,
    refresh_token: tokens.refreshToken,
    expires_in: tokens.expiresIn,
    token_type: 'Bearer',
    user_id: account.localId,
    project_id: auth.settings.projectId,
  };
}

function sendLetter(auth: AuthContext, body: Body): unknown {
  const kind = body.requestType;
  if (!isLetterKind(kind)) throw new AuthError('OPERATION_NOT_ALLOWED');
  const email =
    kind === 'VERIFY_EMAIL' ? whoCalls(auth, body).account.email : required(emailOf(body), 'MISSING_EMAIL');
  if (!auth.letters.begin(`${kind} ${email}`)) throw new AuthError('TOO_MANY_ATTEMPTS_TRY_LATER');
  const account = auth.accounts.byEmail(email ?? '');
  // The answer is the same without an account: it must not tell who has one.
  if (account) auth.outbox.write(kind, account, textOf(body, 'continueUrl'));
  return { email };
}

/** Without a new password it only checks the code. */
async function resetPassword(auth: AuthContext, body: Body): Promise<unknown> {
  const code = required(textOf(body, 'oobCode'), 'INVALID_OOB_CODE');
  const { email, kind } = auth.outbox.find(code, 'PASSWORD_RESET');
  const password = newPasswordOf(body, 'newPassword');
  if (password) await setForgottenPassword(auth, code, password);
  return { email, requestType: kind };
}
