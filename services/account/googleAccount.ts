import { initializeApp } from 'firebase/app';
import {
  type Auth,
  GoogleAuthProvider,
  inMemoryPersistence,
  signInWithPopup,
  signOut,
  type User,
  updateCurrentUser,
} from 'firebase/auth';
import { trackSignUp } from '@/services/backend/analyticsEvents';
import { auth, openAuth } from '@/services/backend/auth';
import { popupResolver } from '@/services/backend/googlePopup';
import { passOnLostConnection } from '@/services/backend/passOnLostConnection';
import { logErrorToFirestore } from '@/services/logging/logErrorToFirestore';
import { firebaseConfig } from '@/services/settings';
import { quietly } from '@/utils/quietly';
import { waitAtMost } from '@/utils/waitAtMost';
import { createAccount, readAccount, updateAccount } from './accountStore';
import { type GoogleProfile, type GoogleRefusal, missingFields, profileOf, refusalOf } from './googleUser';
import { type Consents, googleAccount, type SeafarerDetails } from './newAccount';

/** Neither: a seafarer who has been here before. */
export type GoogleVisitor = { newcomer?: GoogleProfile; refusal?: GoogleRefusal };

const UPDATE_PATIENCE = 2_000;

let windowsClient: Auth | undefined;

/**
 * Asks in Google's window who somebody is, and signs nobody in here: the window may stay open for long, and who has
 * gone on without it meanwhile must not become somebody else.
 */
export async function askGoogle(): Promise<User> {
  const resolver = await popupResolver();
  windowsClient ??= openAuth(initializeApp(firebaseConfig, 'google-window'), inMemoryPersistence);
  return (await signInWithPopup(windowsClient, new GoogleAuthProvider(), resolver)).user;
}

/** Signs in who came through Google. Whoever is refused, or cannot be checked, is signed out again. */
export async function admitGoogleUser(user: User): Promise<GoogleVisitor> {
  try {
    await updateCurrentUser(auth, user);
    const account = await readAccount(user.uid);
    if (!account) return { newcomer: profileOf(user) };
    const refusal = refusalOf(user, account);
    const change = missingFields(user, account);
    // The backend takes nothing from a banned account.
    if (refusal !== 'notLinked' && refusal !== 'banned' && Object.keys(change).length)
      await waitAtMost(updateAccount(user.uid, change), UPDATE_PATIENCE);
    if (!refusal) return {};
    await signOut(auth);
    return { refusal };
  } catch (error) {
    await signOut(auth).catch(quietly);
    throw await passOnLostConnection(error);
  }
}

export async function registerGoogleUser(profile: GoogleProfile, details: SeafarerDetails & Consents) {
  const { uid, email } = profile;
  try {
    await createAccount(uid, googleAccount(profile, details, new Date().toISOString()));
  } catch (error) {
    void logErrorToFirestore('google_register_complete', error, { uid, email });
    throw await passOnLostConnection(error);
  }
  trackSignUp('google');
}

export const leaveGoogleAccount = () => signOut(auth).catch(quietly);
