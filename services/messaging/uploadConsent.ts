import { serverTimestamp } from 'firebase/firestore';
import { updateAccount } from '@/services/account/accountStore';

/** The owner of the account knows that files of chats are stored, and for how long. Never fails. */
export const giveUploadConsent = (uid: string) =>
  updateAccount(uid, { chatUploadConsentAt: serverTimestamp() }).catch(() => {});
