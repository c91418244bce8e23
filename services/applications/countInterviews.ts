import { collection, getCountFromServer, type QueryConstraint, query, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { passOnLostConnection } from '@/services/backend/passOnLostConnection';
import type { Watch } from '@/services/backend/useLive';
import { meterAggregate } from '@/services/meters/readMeter';
import { HANDSHAKE_STATUSES } from '@/utils/applications/statusFacts';

async function count(companyUid: string, ...which: QueryConstraint[]): Promise<number> {
  const running = query(
    collection(db, 'applications'),
    where('companyUid', '==', companyUid),
    ...which,
    where('status', 'in', HANDSHAKE_STATUSES),
  );
  meterAggregate('Süren görüşmeler');
  return (await getCountFromServer(running)).data().count;
}

/** How many interviews are under way for these posts. */
export async function countInterviews(companyUid: string, jobIds: readonly string[]): Promise<number> {
  try {
    const counts = await Promise.all(jobIds.map((jobId) => count(companyUid, where('jobId', '==', jobId))));
    return counts.reduce((sum, count) => sum + count, 0);
  } catch (error) {
    throw await passOnLostConnection(error);
  }
}

/** The same for all posts, once. */
export const countAllInterviews: Watch<{ counted: number }> = (companyUid, publish, fail) => {
  count(companyUid).then((counted) => publish({ counted }, 'ready'), fail);
  return () => {};
};
