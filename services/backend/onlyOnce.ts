import type { Transaction } from 'firebase/firestore';
import { codeOf } from '@/utils/errorFields';
import { inOneStep } from './inOneStep';

/**
 * For what the access rules take only once, as making or deleting a document. Refused at a further attempt, it has arrived
 * with the one before, whose answer was lost.
 */
export async function onlyOnce(write: (transaction: Transaction) => void): Promise<void> {
  let attempts = 0;
  try {
    await inOneStep(async (transaction) => {
      attempts++;
      write(transaction);
    });
  } catch (error) {
    if (attempts === 1 || codeOf(error) !== 'permission-denied') throw error;
  }
}
