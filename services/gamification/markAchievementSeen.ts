/*
 * Clears the new mark of one stored badge and stamps the server's time; the promise rejects if
 * that badge has no document.
 */
import { doc, serverTimestamp, updateDoc } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { DocumentChange } from '@/services/storedDocument';
import type { Achievement } from './achievement';

export const markAchievementSeen = (uid: string, id: string) =>
  updateDoc(doc(db, 'users', uid, 'achievements', id), {
    isNew: false,
    updatedAt: serverTimestamp(),
  } satisfies DocumentChange<Achievement>);
