import { ref } from 'firebase/storage';
import { checkConnection } from '@/services/backend/connection';
import { storage } from '@/services/backend/storage';
import { uploadWithRetry } from '@/services/backend/uploadWithRetry';
import { nextStamp } from '@/utils/nextStamp';
import { storedFileName } from '@/utils/text/storedFileName';
import type { StoredAttachment } from './attachments';

/** Stores a file for a question to the mentor. */
export async function uploadAttachment(
  uid: string,
  file: File,
  onProgress: (percent: number) => void,
): Promise<StoredAttachment> {
  const storagePath = `users/${uid}/chat_uploads/${nextStamp()}_${storedFileName(file.name)}`;
  if (!(await checkConnection())) throw new Error('Network request failed'); // an upload would try on for minutes
  return { storagePath, downloadUrl: await uploadWithRetry(ref(storage, storagePath), file, onProgress) };
}
