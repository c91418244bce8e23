import { ref } from 'firebase/storage';
import { checkConnection } from '@/services/backend/connection';
import { storage } from '@/services/backend/storage';
import { uploadWithRetry } from '@/services/backend/uploadWithRetry';
import { storedFileName } from '@/utils/text/storedFileName';

/** Stores the file of a certificate and gives the address under which it opens. */
export async function uploadCertificate(uid: string, file: File): Promise<string> {
  const name = storedFileName(file.name || 'document');
  const content = new Blob([await file.arrayBuffer()], { type: file.type });
  if (!(await checkConnection())) throw new Error('network unavailable'); // an upload would try on for minutes
  return uploadWithRetry(ref(storage, `users/${uid}/certificate/${Date.now()}_${name}`), content);
}
