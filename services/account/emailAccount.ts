import {
  createUserWithEmailAndPassword,
  deleteUser,
  sendEmailVerification,
  signInWithEmailAndPassword,
  signOut,
  type User,
} from 'firebase/auth';
import { aktifDil } from '@/i18n/aktifDil';
import { trackSignUp } from '@/services/backend/analyticsEvents';
import { askAgain } from '@/services/backend/askAgain';
import { auth } from '@/services/backend/auth';
import { callFunction } from '@/services/backend/callFunction';
import { passOnLostConnection } from '@/services/backend/passOnLostConnection';
import { logErrorToFirestore } from '@/services/logging/logErrorToFirestore';
import { codeOf } from '@/utils/errorFields';
import { quietly } from '@/utils/quietly';
import { waitAtMost } from '@/utils/waitAtMost';
import { type AccountDocument, needsVerification } from './accountDocument';
import { createAccount, readAccount } from './accountStore';
import { duringLoginFlow } from './duringLoginFlow';
import { emailAccount, type Registration } from './newAccount';
import { updateAccountNow } from './updateAccountNow';
import { wantedPage } from './wantedPage';

type Credentials = { email: string; password: string };

const REFUSED = /^auth\/(?!network|timeout)/;

const LOG_PATIENCE = 2_000;
/** Only what is written before the account goes is written in its name. */
const logFirst = (context: string, error: unknown, { uid, email }: User) =>
  waitAtMost(logErrorToFirestore(context, error, { uid, email }), LOG_PATIENCE);

/** Sends the link that confirms the account's address. Never fails; yields whether it is on its way. */
async function sendVerificationMail(user: User): Promise<boolean> {
  try {
    await askAgain(() => callFunction('sendVerificationEmail', { dil: aktifDil() }));
    return true;
  } catch {
    return sendEmailVerification(user).then(
      () => true,
      (error) => logFirst('email_verification_send', error, user).then(() => false),
    );
  }
}

async function logFailure<Result>(context: string, extraData: Record<string, string>, flow: Promise<Result>) {
  try {
    return await flow;
  } catch (error) {
    void logErrorToFirestore(context, error, extraData);
    throw error;
  }
}

/** Yields false when the address still has to be confirmed: a new link is on its way, nobody is signed in. */
export const signInWithEmail = (credentials: Credentials): Promise<boolean> =>
  logFailure('email_auth', { mode: 'login', email: credentials.email }, signIn(credentials));

const signIn = ({ email, password }: Credentials) =>
  duringLoginFlow(async () => {
    const { user } = await signInWithEmailAndPassword(auth, email, password);
    if (!needsVerification(user)) return true;
    const isSent = await sendVerificationMail(user); // the backend sends it to its caller, so before the sign-out
    await signOut(auth);
    if (!isSent) throw await passOnLostConnection(new Error('no verification mail'));
    return false;
  });

type Role = Registration['role'];

/** `isKnown`: an earlier registration has left a document. */
type Opened = { user: User; isKnown: boolean };

async function openAccount({ email, password }: Credentials, role: Role): Promise<Opened> {
  try {
    return { user: (await createUserWithEmailAndPassword(auth, email, password)).user, isKnown: false };
  } catch (error) {
    const unfinished =
      codeOf(error) === 'auth/email-already-in-use' && (await findUnfinished({ email, password }, role));
    if (unfinished) return unfinished;
    throw error;
  }
}

/**
 * When the connection breaks in the middle of a registration, its account stays without a document, or with one whose
 * address was never confirmed: whoever knows its password goes on with it.
 */
async function findUnfinished({ email, password }: Credentials, role: Role): Promise<Opened | null> {
  let failure: unknown;
  try {
    const { user } = await signInWithEmailAndPassword(auth, email, password);
    const account = await readAccount(user.uid);
    if (!account || (account.role === role && needsVerification(user)))
      return { user, isKnown: account !== undefined };
  } catch (error) {
    // A refused sign-in means somebody else's address. Any other failure tells nothing about it.
    if (!REFUSED.test(codeOf(error) ?? '')) failure = await passOnLostConnection(error);
  }
  await signOut(auth);
  if (failure) throw failure;
  return null;
}

/** Whoever registers once more, before the address is confirmed, has something to correct. */
function correctAccount(uid: string, document: AccountDocument) {
  const { uid: _, email, role, createdAt, providers, ...typed } = document;
  return updateAccountNow(uid, typed);
}

const isStored = (uid: string) => readAccount(uid).then(Boolean, () => false);

/**
 * Leaves an account that waits for its address to be confirmed, and nobody signed in. Yields whether the link for it
 * is on its way; if not, the first sign-in sends it.
 */
export const registerWithEmail = (credentials: Credentials, registration: Registration): Promise<boolean> =>
  logFailure(
    'email_auth',
    { mode: 'register', email: credentials.email },
    register(credentials, registration),
  );

const register = (credentials: Credentials, registration: Registration) =>
  duringLoginFlow(async () => {
    const { email } = credentials;
    const { user, isKnown } = await openAccount(credentials, registration.role);
    const document = emailAccount({ uid: user.uid, email }, registration, new Date().toISOString());
    try {
      await (isKnown ? correctAccount(user.uid, document) : createAccount(user.uid, document));
    } catch (error) {
      if (isKnown) {
        await signOut(auth);
        throw await passOnLostConnection(error);
      }
      // The line may have broken off between the writing and its answer, now or at the last attempt.
      if (!(await isStored(user.uid))) {
        await logFirst('register_setdoc_rollback', error, user);
        await deleteUser(user).catch(() => signOut(auth).catch(quietly));
        throw await passOnLostConnection(error);
      }
    }
    trackSignUp('email');
    const isSent = await sendVerificationMail(user);
    await signOut(auth);
    wantedPage.keepForNewAccount(user.uid);
    return isSent;
  });

export const sendPasswordReset = (email: string) =>
  logFailure(
    'password_reset',
    { email },
    callFunction('sendPasswordReset', { email: email.trim(), dil: aktifDil() }),
  );
