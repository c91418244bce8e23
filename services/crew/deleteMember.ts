import { collection, getDocFromServer, getDocsFromServer, query, where } from 'firebase/firestore';
import type { Application } from '@/services/applications/application';
import { db } from '@/services/backend/db';
import { onlyOnce } from '@/services/backend/onlyOnce';
import { meterQuery } from '@/services/meters/readMeter';
import { quietly } from '@/utils/quietly';
import type { CrewMember } from './crewMember';
import { crewRecord } from './readMember';

/** Makes whoever joined by an application an approved applicant again. */
type ReleaseApplicant = (application: Application) => Promise<unknown>;

/** Not while another record says that the person is in the crew. */
async function releaseFromCrew(
  id: string,
  candidateUid: string,
  companyUid: string,
  releaseApplicant: ReleaseApplicant,
) {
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
  for (const application of docs) await releaseApplicant({ id: application.id } as Application);
}

/** Deletes a crew record; `releaseApplicant` is called for the applications by which its person joined this company. */
export async function deleteMember(
  id: string,
  companyUid: string,
  releaseApplicant: ReleaseApplicant,
): Promise<void> {
  const member = (await getDocFromServer(crewRecord(id))).data() as CrewMember | undefined;
  // The record goes all the same: the company no longer wants it.
  if (member?.userUid) await releaseFromCrew(id, member.userUid, companyUid, releaseApplicant).catch(quietly);
  await onlyOnce((transaction) => transaction.delete(crewRecord(id)));
}
