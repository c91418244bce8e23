import { collection, doc, serverTimestamp } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { transact } from '@/services/backend/transact';

/**
 * Tells the backend now or not at all: a plain write would wait on the device for a line, and nobody could be forgotten
 * there until it comes.
 */
export const addRecord = (collectionName: 'error_logs' | 'activity_logs', record: object) =>
  transact(
    async (transaction) =>
      void transaction.set(doc(collection(db, collectionName)), { ...record, createdAt: serverTimestamp() }),
    { maxAttempts: 1 },
  );
