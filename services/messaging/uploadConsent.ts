import { serverTimestamp } from 'firebase/firestore';
import { updateAccount } from '@/services/account/accountStore';
import { quietly } from '@/utils/quietly';

/** The owner of the account knows that files of chats are stored, and for how long. Never fails. */
export const giveUploadConsent = (uid: string) =>
  updateAccount(uid, { chatUploadConsentAt: serverTimestamp() }).catch(quietly);
