import { onAuthStateChanged, signOut as signOutOf } from 'firebase/auth';
import { auth } from '@/services/backend/auth';

export { forgetAccount } from './forgetAccount';
export { loadAnew } from './loadAnew';

export const currentUser = () => auth.currentUser;
export const signOut = () => signOutOf(auth);

/** Reports the restored sign-in once, then every change of the user. */
export async function watchUser(report: () => void) {
  await auth.authStateReady().catch(() => {});
  return onAuthStateChanged(auth, report);
}
