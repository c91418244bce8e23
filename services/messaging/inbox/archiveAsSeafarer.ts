import { doc, updateDoc } from 'firebase/firestore';
import type { Application } from '@/services/applications/application';
import { db } from '@/services/backend/db';
import type { DocumentChange } from '@/services/storedDocument';

/** Moves an application's chat to the other half of the seafarer's inbox; the company's stays as it is. */
export const archiveAsSeafarer = (application: string, isArchived: boolean) =>
  updateDoc(doc(db, 'applications', application), {
    deletedByCandidate: isArchived,
  } satisfies DocumentChange<Application>);
