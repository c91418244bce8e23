import { serverTimestamp } from 'firebase/firestore';
import { updateAccount } from '@/services/account/accountStore';

/** Whether companies see this seafarer as ready to join, with the moment of getting ready. */
export const changeAvailability = (uid: string, isAvailable: boolean) =>
  updateAccount(uid, {
    availableForWork: isAvailable,
    ...(isAvailable && { availableFrom: serverTimestamp() }),
  });
