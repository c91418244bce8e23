import { randomUUID } from 'node:crypto';
import { getDownloadURL, getStorage } from 'firebase-admin/storage';
import { invalid } from '../shared/input';

const LARGEST = 10 * 1024 * 1024;

/** The interface makes every picture that it sends so a WebP, whatever was chosen. */
const isWebp = (content: Buffer) =>
  content.toString('latin1', 0, 4) === 'RIFF' && content.toString('latin1', 8, 12) === 'WEBP';

/** The payload's `picture`, in Base64. */
export function readPicture(data: unknown): Buffer {
  const { picture } = (data ?? {}) as { picture?: unknown };
  const content = Buffer.from(typeof picture === 'string' ? picture : '', 'base64');
  if (!isWebp(content) || content.length > LARGEST)
    throw invalid('Bu dosya açılamadı. Lütfen JPG veya PNG seçin.');
  return content;
}

/** Stores a picture that everybody may see, and gives its address; `notes` are kept with it. */
export async function storePicture(path: string, content: Buffer, notes: Record<string, string> = {}) {
  const file = getStorage().bucket().file(path);
  await file.save(content, {
    resumable: false,
    metadata: {
      contentType: 'image/webp',
      metadata: { ...notes, firebaseStorageDownloadTokens: randomUUID() },
    },
  });
  return getDownloadURL(file);
}
