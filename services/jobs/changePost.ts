import { doc, serverTimestamp } from 'firebase/firestore';
import { tx } from '@/i18n/tx';
import { db } from '@/services/backend/db';
import { inOneStep } from '@/services/backend/inOneStep';
import type { DocumentChange } from '@/services/storedDocument';
import type { JobPost } from './jobPost';

export const postAt = (id: string) => doc(db, 'jobs', id);

type Change = DocumentChange<JobPost>;

/** Of a post that is gone people hear so, and not that they should try again. */
export const changePost = (id: string, changeFor: (stored: JobPost) => Change) =>
  inOneStep(async (transaction) => {
    const stored = await transaction.get(postAt(id));
    if (!stored.exists()) throw new Error(tx('İlan bulunamadı; kaldırılmış olabilir.'));
    const change: Change = { ...changeFor(stored.data() as JobPost), updatedAt: serverTimestamp() };
    transaction.update(postAt(id), change);
  });
