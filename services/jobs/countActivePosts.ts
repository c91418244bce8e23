import { collection, getCountFromServer, query, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { meterAggregate } from '@/services/meters/readMeter';

/** Of one company. */
export async function countActivePosts(companyUid: string): Promise<number> {
  const active = query(
    collection(db, 'jobs'),
    where('companyUid', '==', companyUid),
    where('status', '==', 'active'),
  );
  meterAggregate('Filo analitik · aktif ilanlar');
  return (await getCountFromServer(active)).data().count;
}
