import { onAuthStateChanged, signOut as signOutOf } from 'firebase/auth';
import { auth } from '@/services/backend/auth';
import { quietly } from '@/utils/quietly';

export { forgetAccount } from './forgetAccount';
export { loadAnew } from './loadAnew';

export const currentUser = () => auth.currentUser;
export const signOut = () => signOutOf(auth);

/** Reports the restored sign-in once, then every change of the user. */
export async function watchUser(report: () => void) {
  await auth.authStateReady().catch(quietly);
  return onAuthStateChanged(auth, report);
}
