import { collection, doc, getCountFromServer, serverTimestamp, type Transaction } from 'firebase/firestore';
import { checkConnection } from '@/services/backend/connection';
import { db } from '@/services/backend/db';
import { overBreak } from '@/services/backend/overBreak';
import { transact } from '@/services/backend/transact';
import { trackEvent } from '@/services/gamification/trackEvent';
import type { NewDocument } from '@/services/storedDocument';
import { waitAtMost } from '@/utils/waitAtMost';
import type { MockInterviewRecord } from './mockInterview';

const COUNTING_TIME = 3000;

type Result = Omit<MockInterviewRecord, 'id' | 'startedAt' | 'completedAt'> & { overallScore: number };

/** Rejects when the result is not stored. */
export async function saveMockInterview(uid: string, result: Result): Promise<void> {
  const interviews = collection(db, 'users', uid, 'mockInterviews');
  const record = doc(interviews);
  // An ordinary write would wait for a lost connection and arrive after all, beside the one of the next try.
  const store = async (transaction: Transaction) => {
    if ((await transaction.get(record)).exists()) return;
    transaction.set(record, {
      ...result,
      startedAt: serverTimestamp(),
      completedAt: serverTimestamp(),
    } satisfies NewDocument<MockInterviewRecord>);
  };
  await overBreak(async () => {
    if (!(await checkConnection())) throw new Error('network unavailable');
    await transact(store);
  });
  const counted = await waitAtMost(getCountFromServer(interviews), COUNTING_TIME).catch(() => undefined);
  if (counted) reward(uid, result, counted.data().count);
}

function reward(uid: string, { overallScore, format }: Result, totalMockInterviews: number) {
  const description = 'Mülakat simülasyonu tamamlandı';
  const metadata = { description, totalMockInterviews, overallScore, format };
  void trackEvent(uid, { type: 'mock_interview', metadata });
}
