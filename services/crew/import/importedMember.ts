import { collection, doc } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { CrewAdmission } from '@/services/crew/CrewAdmission';
import type { CrewMember } from '@/services/crew/crewMember';

/** Gives the new record's id. */
export async function addImportedMember(
  company: { companyUid: string; companyName: string },
  member: Omit<CrewMember, 'id'>,
): Promise<string> {
  const { id } = doc(collection(db, 'crew'));
  await new CrewAdmission(company, id).add(member);
  return id;
}
