import { collection, doc, getDocs, limit, query, where } from 'firebase/firestore';
import { isConnected } from '@/services/backend/connection';
import { db } from '@/services/backend/db';
import { transact } from '@/services/backend/transact';
import { meterQuery } from '@/services/meters/readMeter';
import type { DocumentChange } from '@/services/storedDocument';
import { readSurvey, type Survey, withVote } from './survey';

export async function readActiveSurvey(): Promise<Survey | null> {
  const { docs } = await getDocs(query(collection(db, 'surveys'), where('isActive', '==', true), limit(1)));
  meterQuery('Mini anket limit(1)', docs);
  const [found] = docs;
  return found ? readSurvey(found.id, found.data()) : null;
}

/** Counts on what is stored at this moment, so that votes cast at the same time all stay. */
export async function castVote(surveyId: string, uid: string, optionId: string): Promise<Survey> {
  if (!isConnected()) throw new Error('No connection');
  const reference = doc(db, 'surveys', surveyId);
  return transact(async (transaction) => {
    const stored = readSurvey(surveyId, (await transaction.get(reference)).data() ?? {});
    const voted = withVote(stored, uid, optionId);
    if (voted !== stored) {
      const { options, voters } = voted;
      transaction.update(reference, { options, voters } satisfies DocumentChange<Survey>);
    }
    return voted;
  });
}
