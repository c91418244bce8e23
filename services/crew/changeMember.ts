import { doc, runTransaction, type Transaction } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { passOnLostConnection } from '@/services/backend/passOnLostConnection';
import type { CrewMember } from './crewMember';

export const crewRecord = (id: string) => doc(db, 'crew', id);

export const readMember = async (transaction: Transaction, id: string) =>
  (await transaction.get(crewRecord(id))).data() as CrewMember | undefined;

/**
 * All of a step or nothing. A colleague may have changed the record since the screen was drawn, which a step can look
 * up; and a plain write would wait for a lost connection and arrive after all.
 */
export async function inOneStep<Result>(
  step: (transaction: Transaction) => Promise<Result>,
): Promise<Result> {
  try {
    return await runTransaction(db, step, { maxAttempts: 2 });
  } catch (error) {
    throw await passOnLostConnection(error);
  }
}
