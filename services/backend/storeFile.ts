import { ref } from 'firebase/storage';
import { checkConnection } from './connection';
import { storage } from './storage';
import { type UploadOptions, uploadWithRetry } from './uploadWithRetry';

/** Stores a file as it is at this moment, and gives its download address. */
export async function storeFile(
  path: string,
  file: Blob,
  type = file.type,
  options?: UploadOptions,
): Promise<string> {
  const content = new Blob([await file.arrayBuffer()], { type });
  if (!(await checkConnection())) throw new Error('network unavailable'); // an upload would try on for minutes
  return uploadWithRetry(ref(storage, path), content, undefined, undefined, options);
}
