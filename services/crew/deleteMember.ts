import { collection, getDocFromServer, getDocsFromServer, query, where } from 'firebase/firestore';
import type { Application } from '@/services/applications/application';
import { COMPANY_MOVES, moveAsCompany } from '@/services/applications/companyMoves';
import { db } from '@/services/backend/db';
import { meterQuery } from '@/services/meters/readMeter';
import { crewRecord, inOneStep } from './changeMember';
import type { CrewMember } from './crewMember';

/** Not while another record says that the person is in the crew. */
async function releaseFromCrew(id: string, candidateUid: string, companyUid: string) {
  const records = await getDocsFromServer(
    query(
      collection(db, 'crew'),
      where('companyUid', '==', companyUid),
      where('userUid', '==', candidateUid),
    ),
  );
  meterQuery('Silinen personelin kayıtları', records.docs);
  if (records.docs.some((record) => record.id !== id)) return;
  const { docs } = await getDocsFromServer(
    query(
      collection(db, 'applications'),
      where('candidateUid', '==', candidateUid),
      where('companyUid', '==', companyUid),
      where('status', '==', 'joined'),
    ),
  );
  meterQuery('Silinen personelin başvuruları', docs);
  for (const application of docs)
    await moveAsCompany({ id: application.id } as Application, COMPANY_MOVES.releaseFromCrew);
}

/** Deletes a crew record; whoever joined by an application to this company is an approved applicant again. */
export async function deleteMember(id: string, companyUid: string): Promise<void> {
  const member = (await getDocFromServer(crewRecord(id))).data() as CrewMember | undefined;
  // The record goes all the same: the company no longer wants it.
  if (member?.userUid) await releaseFromCrew(id, member.userUid, companyUid).catch(() => {});
  await inOneStep(async (transaction) => void transaction.delete(crewRecord(id)));
}
