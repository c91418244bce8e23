// biome-ignore lint/style/noRestrictedImports: the one place that may
import { type FirestoreErrorCode, runTransaction, type Transaction } from 'firebase/firestore';
import { codeOf } from '@/utils/errorFields';
import { pause } from '@/utils/pause';
import { checkConnection } from './connection';
import { db } from './db';

/** Somebody else wrote at the same moment, or the backend could not just then. */
const PASSING: readonly FirestoreErrorCode[] = [
  ...(['aborted', 'already-exists', 'failed-precondition'] as const),
  ...(['cancelled', 'deadline-exceeded', 'internal', 'resource-exhausted'] as const),
  ...(['unauthenticated', 'unavailable', 'unknown'] as const),
];
const isPassing = (error: unknown) =>
  error instanceof Error &&
  error.name === 'FirebaseError' && // the step's own errors are not
  PASSING.includes(codeOf(error) as FirestoreErrorCode);

type Step<Result> = (transaction: Transaction) => Promise<Result>;

/** Milliseconds. */
const PATIENCE = 10_000;

/** A line can also swallow what is sent: for minutes nobody answers it then, or says that it is lost. */
async function attemptOnce<Result>(step: Step<Result>): Promise<Result> {
  let isOver = false;
  const lost = Object.assign(new Error('network unavailable'), { code: 'unavailable' });
  const stepInTime: Step<Result> = async (transaction) => {
    const result = await step(transaction);
    if (isOver) throw lost; // nothing arrives after all
    return result;
  };
  const lineIsLost = async () => {
    do await pause(PATIENCE);
    while (!isOver && (await checkConnection()));
    throw lost;
  };
  try {
    return await Promise.race([runTransaction(db, stepInTime, { maxAttempts: 1 }), lineIsLost()]);
  } finally {
    isOver = true;
  }
}

/** Milliseconds from the beginning of the first attempt to that of the second; each further one waits longer. */
const PAUSE = 1_000;
const GROWTH = 1.5;

/**
 * Runs a transaction. The document client could make further attempts by itself, but never ends when the sign-in cannot
 * be renewed in between: a save would spin for ever, and one without a question stops the client for the whole page.
 */
export async function transact<Result>(step: Step<Result>, { maxAttempts = 5 } = {}): Promise<Result> {
  for (let attempt = 1; ; attempt++) {
    const begun = performance.now();
    try {
      return await attemptOnce(step);
    } catch (error) {
      if (attempt >= maxAttempts || !isPassing(error)) throw error;
      // Not to the same moment as whoever was in the way.
      const wanted = PAUSE * GROWTH ** (attempt - 1) * (0.5 + Math.random());
      await pause(wanted - (performance.now() - begun));
    }
  }
}
