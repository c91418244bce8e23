import { collection, doc, serverTimestamp, updateDoc } from 'firebase/firestore';
import type { Application } from '@/services/applications/application';
import { db } from '@/services/backend/db';
import { inOneStep } from '@/services/backend/inOneStep';
import { onlyOnce } from '@/services/backend/onlyOnce';
import { requireConnection } from '@/services/backend/requireConnection';
import type { Tournament } from '@/services/chess/tournament';
import type { CrewMember } from '@/services/crew/crewMember';
import type { JobPost } from '@/services/jobs/jobPost';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import type { ShipForm } from '@/utils/ships/shipRecord';
import { recordsOfShip, shipAt } from './recordsOfShip';
import type { Ship } from './ship';

/** Stores all of them or none; their ids stand in the same order. */
export async function addShips(companyUid: string, ships: readonly Partial<ShipForm>[]): Promise<string[]> {
  await requireConnection();
  const places = ships.map(() => doc(collection(db, 'ships')));
  await onlyOnce((transaction) => {
    for (const [index, ship] of ships.entries())
      transaction.set(places[index]!, {
        ...ship,
        companyUid,
        createdAt: serverTimestamp(),
        status: 'active',
      } satisfies NewDocument<Ship>);
  });
  return places.map(({ id }) => id);
}

/**
 * Hand over only what has changed: colleagues may have written the rest meanwhile. A new name reaches all that know their
 * ship by it in the same write.
 */
export async function updateShip(companyUid: string, id: string, changes: Partial<ShipForm>) {
  await requireConnection();
  const updatedAt = serverTimestamp();
  const { name } = changes;
  const known = name ? await recordsOfShip(companyUid, id) : undefined;
  await inOneStep(async (transaction) => {
    transaction.update(shipAt(id), { ...changes, updatedAt } satisfies DocumentChange<Ship>);
    if (!known) return;
    const { crew, called, tournaments, posts } = known;
    for (const { ref } of crew)
      transaction.update(ref, { vessel: name, updatedAt } satisfies DocumentChange<CrewMember>);
    for (const { ref } of called)
      transaction.update(ref, { opShip: name } satisfies DocumentChange<Application>);
    for (const { ref } of tournaments)
      transaction.update(ref, { vessel: name } satisfies DocumentChange<Tournament>);
    for (const { ref } of posts)
      transaction.update(ref, { vesselName: name } satisfies DocumentChange<JobPost>);
  });
}

export const setShipPhoto = (id: string, photoUrl: string) =>
  updateDoc(shipAt(id), { photoUrl } satisfies DocumentChange<Ship>);
