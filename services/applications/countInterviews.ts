import { collection, getCountFromServer, query, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { meterAggregate } from '@/services/meters/readMeter';
import { HANDSHAKE_STATUSES } from '@/utils/applications/statusFacts';

/** How many interviews are under way for these posts. */
export async function countInterviews(companyUid: string, jobIds: readonly string[]): Promise<number> {
  const counts = await Promise.all(
    jobIds.map(async (jobId) => {
      const running = query(
        collection(db, 'applications'),
        where('companyUid', '==', companyUid),
        where('jobId', '==', jobId),
        where('status', 'in', HANDSHAKE_STATUSES),
      );
      meterAggregate('Süren görüşmeler');
      return (await getCountFromServer(running)).data().count;
    }),
  );
  return counts.reduce((sum, count) => sum + count, 0);
}
