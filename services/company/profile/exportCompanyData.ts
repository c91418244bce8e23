import { collection, getDocsFromServer, query, where } from 'firebase/firestore';
import type { Profile } from '@/services/account/accountDocument';
import type { Application } from '@/services/applications/application';
import { db } from '@/services/backend/db';
import { requireConnection } from '@/services/backend/requireConnection';
import type { CrewMember } from '@/services/crew/crewMember';
import { meterQuery } from '@/services/meters/readMeter';
import { generateUserDataPDF } from '@/services/profile/generateUserDataPDF';

async function allOf<Document>(list: 'applications' | 'crew', companyUid: string): Promise<Document[]> {
  const found = await getDocsFromServer(query(collection(db, list), where('companyUid', '==', companyUid)));
  meterQuery('Veri ihracı', found.docs);
  return found.docs.map((one) => ({ ...one.data(), id: one.id }) as Document);
}

/** Saves what Keldo holds about the signed-in person, with the company's applicants and crew, as a page. */
export async function exportCompanyData(account: Profile, companyUid: string): Promise<void> {
  await requireConnection();
  const [applications, certificates] = await Promise.all([
    allOf<Application>('applications', companyUid),
    allOf<CrewMember>('crew', companyUid),
  ]);
  await generateUserDataPDF(account, { applications, certificates });
}
