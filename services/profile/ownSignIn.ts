import {
  EmailAuthProvider,
  GoogleAuthProvider,
  reauthenticateWithCredential,
  reauthenticateWithPopup,
  type User,
  updatePassword,
} from 'firebase/auth';
import { auth } from '@/services/backend/auth';
import { callFunction } from '@/services/backend/callFunction';
import { popupResolver } from '@/services/backend/googlePopup';
import { quietly } from '@/utils/quietly';
import { forgetDeletedAccount } from './forgetDeletedAccount';
import { hasProvider } from './signInProviders';

/** A company's files and chats may be many. */
const DELETION_TIME = 300_000;

/** As the sign-in service says now: another window may have linked it. */
export async function isGoogleLinkedNow(): Promise<boolean> {
  await auth.currentUser?.reload();
  return hasProvider(auth.currentUser, 'google.com');
}

const confirmPassword = (user: User, password: string) =>
  reauthenticateWithCredential(user, EmailAuthProvider.credential(user.email ?? '', password));

/** Without a new password it only confirms the present one. */
export async function changePassword(user: User, password: string, newPassword: string): Promise<void> {
  await confirmPassword(user, password);
  if (newPassword) await updatePassword(user, newPassword);
}

/** Removes the account and everything of its owner, who first proves to be that. */
export async function deleteOwnAccount(user: User, password: string): Promise<void> {
  if (hasProvider(user, 'password')) await confirmPassword(user, password);
  else if (hasProvider(user, 'google.com'))
    await reauthenticateWithPopup(user, new GoogleAuthProvider(), await popupResolver());
  await callFunction('deleteMyAccount', {}, DELETION_TIME);
  await forgetDeletedAccount(user.uid);
  await auth.signOut().catch(quietly); // at once: nothing more can be written in this name
}
