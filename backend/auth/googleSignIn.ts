import type { Account, LinkedProvider } from './accounts.js';
import { AuthError } from './authError.js';
import type { AuthContext } from './context.js';
import { type Body, emailOf, required, textOf } from './input.js';
import { startSession, whoCalls } from './session.js';

const GOOGLE = 'google.com';

/** Signs in or links with what the test sign-in page reports. Nobody vouches for it, so a setting must allow it. */
export function signInWithGoogle(auth: AuthContext, body: Body): unknown {
  if (!auth.settings.googleTestSignIn)
    throw new AuthError('OPERATION_NOT_ALLOWED : Sign-in with Google is not active here.');
  const { google, idToken } = readGoogleAccount(body);
  const linking = textOf(body, 'idToken', 16_384) ? whoCalls(auth, body).account : null;
  const known = auth.accounts.byProvider(GOOGLE, google.rawId);
  if (linking && known && known.localId !== linking.localId)
    throw new AuthError('FEDERATED_USER_ID_ALREADY_LINKED');
  const existing = linking ?? known;
  // An account with a password opens by that password; its owner can link Google afterwards.
  if (!existing && google.email && auth.accounts.byEmail(google.email))
    return {
      needConfirmation: true,
      email: google.email,
      providerId: GOOGLE,
      verifiedProvider: ['password'],
    };
  if (existing?.disabled) throw new AuthError('USER_DISABLED');
  const account = existing
    ? auth.accounts.update(existing.localId, linkedTo(existing, google))
    : auth.accounts.create({
        email: google.email,
        emailVerified: true,
        displayName: google.displayName,
        photoUrl: google.photoUrl,
        providers: [google],
      });
  const { email, displayName, photoUrl, rawId } = google;
  return {
    ...startSession(auth, account, GOOGLE),
    providerId: GOOGLE,
    federatedId: `https://accounts.google.com/${rawId}`,
    emailVerified: account.emailVerified,
    isNewUser: !existing,
    email,
    displayName,
    fullName: displayName,
    photoUrl,
    oauthIdToken: idToken,
    oauthAccessToken: `local-${rawId}`,
    rawUserInfo: JSON.stringify({
      id: rawId,
      email,
      name: displayName,
      picture: photoUrl,
      verified_email: true,
    }),
  };
}

function linkedTo(account: Account, google: LinkedProvider): Partial<Account> {
  return {
    providers: [...account.providers.filter((p) => p.providerId !== GOOGLE), google],
    displayName: account.displayName ?? google.displayName,
    photoUrl: account.photoUrl ?? google.photoUrl,
  };
}

function readGoogleAccount(body: Body): { google: LinkedProvider; idToken: string } {
  const answer = new URLSearchParams(
    textOf(body, 'postBody', 8192) ?? queryOf(textOf(body, 'requestUri', 8192)),
  );
  if (answer.get('providerId') !== GOOGLE) throw new AuthError('OPERATION_NOT_ALLOWED');
  const idToken = answer.get('id_token') ?? '';
  const claims = readClaims(idToken);
  const rawId = required(textOf(claims, 'sub', 128), 'INVALID_IDP_RESPONSE');
  return {
    idToken,
    google: {
      providerId: GOOGLE,
      rawId,
      federatedId: rawId,
      email: emailOf(claims),
      displayName: textOf(claims, 'name', 256),
      photoUrl: textOf(claims, 'picture'),
    },
  };
}

const queryOf = (address = '') => (URL.canParse(address) ? new URL(address).search : '');

function readClaims(idToken: string): Body {
  try {
    const claims: unknown = JSON.parse(idToken);
    if (typeof claims === 'object' && claims !== null) return claims as Body;
  } catch {
    // refused below like every other text that is no account
  }
  throw new AuthError('INVALID_IDP_RESPONSE : The answer names no account.');
}
