import { collection, doc, serverTimestamp, updateDoc, writeBatch } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { requireConnection } from '@/services/backend/requireConnection';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import type { ShipForm } from '@/utils/ships/shipRecord';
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

/** Hand over only what has changed: colleagues may have written the rest meanwhile. */
export async function updateShip(id: string, changes: Partial<ShipForm>) {
  await requireConnection();
  await updateDoc(doc(db, 'ships', id), {
    ...changes,
    updatedAt: serverTimestamp(),
  } satisfies DocumentChange<Ship>);
}

export const setShipPhoto = (id: string, photoUrl: string) =>
  updateDoc(doc(db, 'ships', id), { photoUrl } satisfies DocumentChange<Ship>);
