import { collection, getDocsFromServer, limit, query, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { meterQuery } from '@/services/meters/readMeter';

export async function isInCrew(companyUid: string, userUid: string): Promise<boolean> {
  const { docs } = await getDocsFromServer(
    query(
      collection(db, 'crew'),
      where('companyUid', '==', companyUid),
      where('userUid', '==', userUid),
      limit(1),
    ),
  );
  meterQuery('İşe alınan personel', docs);
  return docs.length > 0;
}
