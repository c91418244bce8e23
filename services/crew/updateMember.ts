import { serverTimestamp } from 'firebase/firestore';
import { inOneStep } from '@/services/backend/inOneStep';
import type { DocumentChange } from '@/services/storedDocument';
import type { CrewMember } from './crewMember';
import { crewRecord } from './readMember';

/** Writes these fields and no others: a colleague, or the seafarer, may have changed the rest meanwhile. */
export const updateMember = (id: string, change: Partial<Omit<CrewMember, 'id'>>) =>
  inOneStep(
    async (transaction) =>
      void transaction.update(crewRecord(id), {
        ...change,
        updatedAt: serverTimestamp(),
      } satisfies DocumentChange<CrewMember>),
  );
