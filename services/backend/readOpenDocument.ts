import type { DocumentData } from 'firebase/firestore';
import { codeOf } from '@/utils/errorFields';
import { readPlainly } from './plainRequests';

/** A document that everybody may read, without waiting for the document client. Null when there is none. */
export async function readOpenDocument<Fields = DocumentData>(path: string) {
  try {
    return (await readPlainly(path)) as (Fields & { id: string }) | null;
  } catch (error) {
    if (codeOf(error) === 'permission-denied') throw error;
    // The line may be gone: only the client remembers documents.
    const { readDocument } = await import('./readDocument');
    return (await readDocument(path)) as (Fields & { id: string }) | null;
  }
}
