import { GoogleAuthProvider, linkWithPopup } from 'firebase/auth';
import { arrayUnion } from 'firebase/firestore';
import { auth } from '@/services/backend/auth';
import { popupResolver } from '@/services/backend/googlePopup';
import { waitAtMost } from '@/utils/waitAtMost';
import { updateAccount } from './accountStore';

const PATIENCE = 5_000;

/** Adds Google as a second way into the signed-in account, and takes its photo. */
export async function linkGoogleAccount(): Promise<void> {
  if (!auth.currentUser)
    throw Object.assign(new Error('Nobody is signed in'), { code: 'keldo/nobody-signed-in' });
  const { user } = await linkWithPopup(auth.currentUser, new GoogleAuthProvider(), await popupResolver());
  const google = user.providerData.find(({ providerId }) => providerId === GoogleAuthProvider.PROVIDER_ID);
  const update = updateAccount(user.uid, {
    providers: arrayUnion(GoogleAuthProvider.PROVIDER_ID),
    photoURL: google?.photoURL || user.photoURL || undefined,
  });
  await waitAtMost(update, PATIENCE);
}
