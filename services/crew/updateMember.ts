import { serverTimestamp } from 'firebase/firestore';
import type { DocumentChange } from '@/services/storedDocument';
import { crewRecord, inOneStep } from './changeMember';
import type { CrewMember } from './crewMember';

/** Writes these fields and no others: a colleague, or the seafarer, may have changed the rest meanwhile. */
export const updateMember = (id: string, change: Partial<Omit<CrewMember, 'id'>>) =>
  inOneStep(
    async (transaction) =>
      void transaction.update(crewRecord(id), {
        ...change,
        updatedAt: serverTimestamp(),
      } satisfies DocumentChange<CrewMember>),
  );
