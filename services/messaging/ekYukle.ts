import { addDoc, collection, serverTimestamp, Timestamp } from 'firebase/firestore';
import { ref, uploadBytesResumable } from 'firebase/storage';
import { checkConnection } from '@/services/backend/connection';
import { db } from '@/services/backend/db';
import { storage } from '@/services/backend/storage';
import type { NewDocument } from '@/services/storedDocument';
import { nextStamp } from '@/utils/nextStamp';
import { quietly } from '@/utils/quietly';
import type { ChatUpload } from './chatUpload';

const KEPT_FOR = 7_776_000_000; // 90 days
const LONGEST_NAME = 100;

const safeName = (name: string | undefined) =>
  (name || 'dosya').replace(/[^\w.-]+/g, '_').slice(-LONGEST_NAME);

/** Stores a file for a chat; what it gives belongs into the message's `documentData`. */
export async function ekYukle(
  { chatId }: { chatId: string },
  uid: string,
  data: Blob | Uint8Array | ArrayBuffer,
  name: string,
  type: string,
  onProgress?: (percent: number) => void,
): Promise<{ path: string; name: string; type: string }> {
  if (!(await checkConnection())) throw new Error('Network request failed'); // an upload would try on for minutes
  const now = nextStamp();
  const path = `chat_uploads/${chatId}/${uid}/${now}_${safeName(name)}`;
  const expiresAt = new Date(now + KEPT_FOR);
  const task = uploadBytesResumable(ref(storage, path), data, {
    contentType: type || undefined,
    customMetadata: { expiresAt: expiresAt.toISOString() },
  });
  task.on('state_changed', ({ bytesTransferred, totalBytes }) =>
    onProgress?.(totalBytes > 0 ? Math.round((bytesTransferred / totalBytes) * 100) : 0),
  );
  await task;
  const record = {
    ...{ storagePath: path, expiresAt: Timestamp.fromDate(expiresAt) },
    ...{ uploadedBy: uid, roomId: chatId, createdAt: serverTimestamp() },
  } satisfies NewDocument<ChatUpload>;
  // Not waited for: without a connection it would never end, and the file stands already.
  addDoc(collection(db, 'storageCleanup'), record).catch(quietly);
  return { path, name, type };
}
