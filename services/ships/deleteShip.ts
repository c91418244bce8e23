import {
  collection,
  doc,
  getDocsFromServer,
  query,
  serverTimestamp,
  where,
  writeBatch,
} from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { requireConnection } from '@/services/backend/requireConnection';
import type { CrewMember } from '@/services/crew/crewMember';
import type { JobPost } from '@/services/jobs/jobPost';
import { meterQuery } from '@/services/meters/readMeter';
import type { DocumentChange } from '@/services/storedDocument';

/** What the device remembers may be a part only: people would stay on a ship that is gone. */
async function allOf(list: 'crew' | 'jobs', companyUid: string) {
  const found = await getDocsFromServer(query(collection(db, list), where('companyUid', '==', companyUid)));
  meterQuery('Gemi silme', found.docs);
  return found.docs;
}

/** Removes a ship and its job posts and sends its crew on leave, all at once or not at all. */
export async function deleteShip(companyUid: string, ship: { id: string; name?: string }) {
  await requireConnection();
  const [crew, jobs] = await Promise.all([allOf('crew', companyUid), allOf('jobs', companyUid)]);
  // People on leave and posts without a ship have an empty name too.
  const isItsName = (name: string | undefined) => Boolean(ship.name) && name === ship.name;
  const batch = writeBatch(db);
  batch.delete(doc(db, 'ships', ship.id));
  for (const member of crew)
    if (isItsName((member.data() as CrewMember).vessel))
      batch.update(member.ref, {
        vessel: '',
        updatedAt: serverTimestamp(),
      } satisfies DocumentChange<CrewMember>);
  for (const post of jobs) {
    const { vesselId, vesselName } = post.data() as JobPost;
    if (vesselId === ship.id || isItsName(vesselName)) batch.delete(post.ref);
  }
  await batch.commit();
}
