import { collection, getDocs, query, where, writeBatch } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { JobPost } from '@/services/jobs/jobPost';
import { meterQuery } from '@/services/meters/readMeter';
import type { DocumentChange } from '@/services/storedDocument';

/** Gives a ship's job posts its photo and its id. Never fails: the ship itself is stored by then. */
export async function propagateShipPhotoToJobs(
  companyUid: string,
  shipId: string,
  shipName: string | undefined,
  photoUrl: string,
): Promise<void> {
  const postsWith = async (field: 'vesselId' | 'vesselName', value: string) => {
    const posts = query(
      collection(db, 'jobs'),
      where('companyUid', '==', companyUid),
      where(field, '==', value),
    );
    const found = await getDocs(posts);
    meterQuery('Gemi fotoğrafı', found.docs);
    return found.docs;
  };
  try {
    const found = await Promise.all([
      postsWith('vesselId', shipId),
      shipName ? postsWith('vesselName', shipName) : [], // posts without a ship have an empty name too
    ]);
    const posts = new Map(found.flat().map((post) => [post.id, post.ref]));
    if (!posts.size) return;
    const batch = writeBatch(db);
    for (const post of posts.values())
      batch.update(post, { vesselPhotoUrl: photoUrl, vesselId: shipId } satisfies DocumentChange<JobPost>);
    await batch.commit();
  } catch {
    // The posts keep their former photo.
  }
}
