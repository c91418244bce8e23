import { ref } from 'firebase/storage';
import { checkConnection } from '@/services/backend/connection';
import { storage } from '@/services/backend/storage';
import { uploadWithRetry } from '@/services/backend/uploadWithRetry';
import type { DocumentKey } from '@/utils/documents/documentEntry';

export const documentFile = (uid: string, key: DocumentKey) => ref(storage, `documents/${uid}/${key}`);

/** Puts a document's file in the place of the last one, which stays when this fails. */
export async function storeDocumentFile(uid: string, key: DocumentKey, file: Blob, type: string) {
  const content = new Blob([await file.arrayBuffer()], { type });
  if (!(await checkConnection())) throw new Error('network unavailable'); // an upload would try on for minutes
  await uploadWithRetry(documentFile(uid, key), content);
}
