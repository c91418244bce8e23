import type { Transaction } from 'firebase/firestore';
import { passOnLostConnection } from './passOnLostConnection';
import { transact } from './transact';

/**
 * All of a step or nothing. A colleague may have changed the document since the screen was drawn, which a step can look
 * up; and a plain write would wait for a lost connection and arrive after all.
 */
export async function inOneStep<Result>(
  step: (transaction: Transaction) => Promise<Result>,
): Promise<Result> {
  try {
    return await transact(step, { maxAttempts: 2 });
  } catch (error) {
    throw await passOnLostConnection(error);
  }
}
