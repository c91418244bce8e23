import { serverTimestamp } from 'firebase/firestore';
import { inOneStep } from '@/services/backend/inOneStep';
import type { DocumentChange } from '@/services/storedDocument';
import type { CrewMember } from './crewMember';
import { crewRecord, readMember } from './readMember';

type Stored = Omit<CrewMember, 'id'>;

/**
 * Writes these fields and no others: a colleague, or the seafarer, may have changed the rest meanwhile. A change may
 * depend on what is stored at that moment. Answers what was written.
 */
export const updateMember = (
  id: string,
  change: Partial<Stored> | ((stored: Stored) => Partial<Stored>),
): Promise<Partial<Stored>> =>
  inOneStep(async (transaction) => {
    const news = typeof change === 'function' ? change(await readMember(transaction, id)) : change;
    if (Object.keys(news).length > 0)
      transaction.update(crewRecord(id), {
        ...news,
        updatedAt: serverTimestamp(),
      } satisfies DocumentChange<CrewMember>);
    return news;
  });
