import { storeFile } from '@/services/backend/storeFile';
import { storedFileName } from '@/utils/text/storedFileName';

/** Stores the file of a certificate and gives the address under which it opens. */
export const uploadCertificate = (uid: string, file: File): Promise<string> =>
  storeFile(`users/${uid}/certificate/${Date.now()}_${storedFileName(file.name || 'document')}`, file);
