import { doc, onSnapshot } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { quietly } from '@/utils/quietly';
import type { Application } from './application';

/**
 * Tells of every change on the server. What the device remembers may be older than the list beneath; only an own change
 * counts before the answer. Null when it is gone, as with the account of who applied.
 */
export const followApplication = (id: string, receive: (application: Application | null) => void) =>
  onSnapshot(
    doc(db, 'applications', id),
    { includeMetadataChanges: true },
    (found) => {
      const { fromCache, hasPendingWrites } = found.metadata;
      if (fromCache && !hasPendingWrites) return;
      const stored = found.data({ serverTimestamps: 'estimate' });
      receive(stored ? ({ ...stored, id: found.id } as Application) : null);
    },
    (error) => {
      quietly(error);
      if (error.code === 'permission-denied') receive(null); // nobody may read what is not there
    },
  );
