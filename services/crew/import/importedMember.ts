import { collection, doc, getDocsFromServer, query, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { CrewAdmission } from '@/services/crew/CrewAdmission';
import type { CrewMember } from '@/services/crew/crewMember';
import { meterQuery } from '@/services/meters/readMeter';

/** The whole register; what the screens follow live ends at a hundred. */
export async function readRegister(companyUid: string): Promise<CrewMember[]> {
  const { docs } = await getDocsFromServer(
    query(collection(db, 'crew'), where('companyUid', '==', companyUid)),
  );
  meterQuery('Excel aktarımı · personel', docs);
  return docs.map((stored) => ({ ...(stored.data() as CrewMember), id: stored.id }));
}

/** Gives the new record's id. */
export async function addImportedMember(
  company: { companyUid: string; companyName: string },
  member: Omit<CrewMember, 'id'>,
): Promise<string> {
  const { id } = doc(collection(db, 'crew'));
  await new CrewAdmission(company, id).add(member);
  return id;
}
