import { collection, getDocsFromServer, limit, query, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { meterQuery } from '@/services/meters/readMeter';

/** The id of the record that a company has of this seafarer. */
export async function findMember(companyUid: string, userUid: string): Promise<string | undefined> {
  const { docs } = await getDocsFromServer(
    query(
      collection(db, 'crew'),
      where('companyUid', '==', companyUid),
      where('userUid', '==', userUid),
      limit(1),
    ),
  );
  meterQuery('Kayıtlı personel', docs);
  return docs[0]?.id;
}
