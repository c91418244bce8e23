import { ref } from 'firebase/storage';
import { updateAccountNow } from '@/services/account/updateAccountNow';
import { checkConnection } from '@/services/backend/connection';
import { storage } from '@/services/backend/storage';
import { uploadWithRetry } from '@/services/backend/uploadWithRetry';

/** Stores a photo beside the earlier ones, which others may still show, and makes it the account's. */
export async function uploadProfilePhoto(uid: string, photo: File): Promise<void> {
  if (!(await checkConnection())) throw new Error('network unavailable'); // an upload would try on for minutes
  const target = ref(storage, `profile_photos/${uid}_${Date.now()}.webp`);
  await updateAccountNow(uid, { photoURL: await uploadWithRetry(target, photo) });
}
