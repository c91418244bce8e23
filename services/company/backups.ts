import { arrayRemove, arrayUnion, doc } from 'firebase/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import { db } from '@/services/backend/db';
import { inOneStep } from '@/services/backend/inOneStep';
import type { DocumentChange } from '@/services/storedDocument';

/** One list for the whole company. Only this one is added or taken away: colleagues change the list too. */
export const keepAsBackup = (companyUid: string, candidateUid: string, isKept: boolean) =>
  inOneStep(
    async (transaction) =>
      void transaction.update(doc(db, 'users', companyUid), {
        favoriteCandidates: isKept ? arrayUnion(candidateUid) : arrayRemove(candidateUid),
      } satisfies DocumentChange<AccountDocument>),
  );
