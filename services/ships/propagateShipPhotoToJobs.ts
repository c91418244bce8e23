import { writeBatch } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { JobPost } from '@/services/jobs/jobPost';
import type { DocumentChange } from '@/services/storedDocument';
import { quietly } from '@/utils/quietly';
import { recordsOfShip } from './recordsOfShip';

/** Gives a ship's job posts its photo and its id. Never fails: the ship itself is stored by then. */
export async function propagateShipPhotoToJobs(
  companyUid: string,
  shipId: string,
  photoUrl: string,
): Promise<void> {
  try {
    const { posts } = await recordsOfShip(companyUid, shipId);
    if (!posts.length) return;
    const batch = writeBatch(db);
    for (const { ref } of posts)
      batch.update(ref, { vesselPhotoUrl: photoUrl, vesselId: shipId } satisfies DocumentChange<JobPost>);
    await batch.commit();
  } catch (error) {
    // The posts keep their former photo.
    quietly(error);
  }
}
