import type { ScanResult } from '@/utils/documents/scanResult';
import { waitAtMost } from '@/utils/waitAtMost';
import { parseDocumentExpiry } from './parseDocumentExpiry';

export type Scan = {
  result: ScanResult;
  /** Why nothing could be read. */
  error?: string;
};

const PATIENCE = 25_000;
const TOO_LATE = 'Analiz zaman aşımına uğradı. Fotoğrafı yeniden çekin.';
const UNREADABLE = 'MRZ okunamadı. Fotoğrafı net çekmeyi deneyin veya devam edin.';

const failed = (error: string): Scan => ({ result: { mode: 'photo' }, error });

/** Lets the AI model read the photo of a passport. Never fails. */
export async function readPassport(photo: Promise<string>): Promise<Scan> {
  const imageUri = await photo.catch(() => null);
  if (!imageUri) return failed(UNREADABLE);
  const base64 = imageUri.slice(imageUri.indexOf(',') + 1);
  const found = await waitAtMost(parseDocumentExpiry(base64, 'image/jpeg', 'passport'), PATIENCE);
  if (!found) return failed(TOO_LATE);
  const { firstName, lastName } = found;
  if (!Object.values(found).some(Boolean)) return failed(UNREADABLE);
  return {
    result: {
      mode: 'photo',
      imageUri,
      firstName: firstName || undefined,
      lastName: lastName || undefined,
      fullName: found.fullName || (firstName && lastName ? `${firstName} ${lastName}` : undefined),
      expiryDate: found.expiryDate || undefined,
      issueDate: found.issueDate || undefined,
      documentNumber: found.documentNumber || undefined,
    },
  };
}
