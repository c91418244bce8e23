import { getDownloadURL, type StorageReference, uploadBytesResumable } from 'firebase/storage';
import { tx } from '@/i18n/tx';
import { codeOf, messageOf } from '@/utils/errorFields';
import { pause } from '@/utils/pause';
import { auth } from './auth';

const PAUSE = 2_000;

const isWorthRetrying = (error: unknown) =>
  codeOf(error) === 'storage/retry-limit-exceeded' || /[nN]etwork/.test(messageOf(error));

/** One attempt from the first byte; the percentages it reports never go down. */
async function upload(
  target: StorageReference,
  data: Blob | Uint8Array | ArrayBuffer,
  onProgress?: Report,
  { signal, notes }: UploadOptions = {},
) {
  signal?.throwIfAborted();
  const task = uploadBytesResumable(target, data, notes && { customMetadata: notes });
  signal?.addEventListener('abort', () => task.cancel());
  let last = 0;
  task.on('state_changed', ({ bytesTransferred, totalBytes }) => {
    const percent = totalBytes > 0 ? Math.round((bytesTransferred / totalBytes) * 100) : 0;
    if (percent < last) return;
    last = percent;
    onProgress?.(percent);
  });
  await task;
  return getDownloadURL(target);
}
type Report = (percent: number) => void;
/** `notes` are kept with the file, for the access rules and the server. */
export type UploadOptions = { signal?: AbortSignal; notes?: Record<string, string> };

/** The sign-in's token may be an hour old and still speak of a ban that was lifted since. */
async function uploadAsNow(...file: Parameters<typeof upload>) {
  try {
    return await upload(...file);
  } catch (error) {
    if (codeOf(error) !== 'storage/unauthorized') throw error;
    await auth.currentUser?.getIdToken(true);
    return upload(...file);
  }
}

/** Stores a file and gives its download address. Fails with the last error of the upload. */
export async function uploadWithRetry(
  target: StorageReference,
  data: Blob | Uint8Array | ArrayBuffer,
  onProgress?: Report,
  maxAttempts = 3,
  options?: UploadOptions,
): Promise<string> {
  for (let attempt = 1; attempt <= maxAttempts; attempt++) {
    try {
      return await uploadAsNow(target, data, onProgress, options);
    } catch (error) {
      if (attempt === maxAttempts || !isWorthRetrying(error)) throw error;
      await pause(PAUSE * attempt);
    }
  }
  throw new Error(tx('Yükleme başarısız oldu. Lütfen internet bağlantınızı kontrol edin.'));
}
