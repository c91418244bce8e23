import { collection, doc, serverTimestamp, updateDoc, writeBatch } from 'firebase/firestore';
import type { Application } from '@/services/applications/application';
import { db } from '@/services/backend/db';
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
  const batch = writeBatch(db);
  const ids = ships.map((ship) => {
    const place = doc(collection(db, 'ships'));
    batch.set(place, {
      ...ship,
      companyUid,
      createdAt: serverTimestamp(),
      status: 'active',
    } satisfies NewDocument<Ship>);
    return place.id;
  });
  await batch.commit();
  return ids;
}

/**
 * Hand over only what has changed: colleagues may have written the rest meanwhile. A new name reaches all that know their
 * ship by it in the same write.
 */
export async function updateShip(companyUid: string, id: string, changes: Partial<ShipForm>) {
  await requireConnection();
  const batch = writeBatch(db);
  const updatedAt = serverTimestamp();
  batch.update(shipAt(id), { ...changes, updatedAt } satisfies DocumentChange<Ship>);
  const { name } = changes;
  if (name) {
    const { crew, called, tournaments, posts } = await recordsOfShip(companyUid, id);
    for (const { ref } of crew)
      batch.update(ref, { vessel: name, updatedAt } satisfies DocumentChange<CrewMember>);
    for (const { ref } of called) batch.update(ref, { opShip: name } satisfies DocumentChange<Application>);
    for (const { ref } of tournaments)
      batch.update(ref, { vessel: name } satisfies DocumentChange<Tournament>);
    for (const { ref } of posts) batch.update(ref, { vesselName: name } satisfies DocumentChange<JobPost>);
  }
  await batch.commit();
}

export const setShipPhoto = (id: string, photoUrl: string) =>
  updateDoc(shipAt(id), { photoUrl } satisfies DocumentChange<Ship>);
