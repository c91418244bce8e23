import { ref } from 'firebase/storage';
import { storage } from '@/services/backend/storage';
import { storeFile } from '@/services/backend/storeFile';
import type { DocumentKey } from '@/utils/documents/documentEntry';

const pathOf = (uid: string, key: DocumentKey) => `documents/${uid}/${key}`;
export const documentFile = (uid: string, key: DocumentKey) => ref(storage, pathOf(uid, key));

/** Puts a document's file in the place of the last one, which stays when this fails. What was said of that one ends. */
export const storeDocumentFile = (uid: string, key: DocumentKey, file: Blob, type: string) =>
  storeFile(pathOf(uid, key), file, type, { notes: { state: 'new' } });
