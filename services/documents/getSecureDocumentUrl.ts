import { callFunction } from '@/services/backend/callFunction';
import type { DocumentKey } from '@/utils/documents/documentEntry';

/** A link to a seafarer's stored file that soon ends; undefined when there is no file. */
export const getSecureDocumentUrl = async (uid: string, docId: DocumentKey) =>
  (await callFunction<{ url?: string }>('getSecureDocumentUrl', { uid, docId })).url;
