import { FieldValue, type Timestamp } from 'firebase-admin/firestore';
import { db } from '../../shared/backend';

/** An answer that somebody follows. Nothing takes it away but `finishLostAnswers`, long after it has ended. */
export interface RunningAnswer {
  /** Where the realtime tree shows its progress. */
  stream: string;
  startedAt: Timestamp;
}

export const runningAnswers = db.collection('runningAnswers');

export async function rememberAnswer(stream: string): Promise<void> {
  await runningAnswers.add({ stream, startedAt: FieldValue.serverTimestamp() });
}
