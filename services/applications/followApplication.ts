import { doc, onSnapshot } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { quietly } from '@/utils/quietly';
import type { Application } from './application';

/**
 * Tells of every change on the server. What the device remembers may be older than the list beneath; only an own change
 * counts before the answer. What is gone or out of reach is passed over.
 */
export const followApplication = (id: string, receive: (application: Application) => void) =>
  onSnapshot(
    doc(db, 'applications', id),
    { includeMetadataChanges: true },
    (found) => {
      const { fromCache, hasPendingWrites } = found.metadata;
      if (found.exists() && (!fromCache || hasPendingWrites))
        receive({ ...found.data({ serverTimestamps: 'estimate' }), id: found.id } as Application);
    },
    quietly,
  );
