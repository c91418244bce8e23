import { doc, updateDoc, writeBatch } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { DocumentChange } from '@/services/storedDocument';
import { quietly } from '@/utils/quietly';
import type { FriendRequest } from './friendRequest';

const SEEN = { seenByTo: true } satisfies DocumentChange<FriendRequest>;

/** Takes the mark from requests that are on the screen. Never fails. */
export async function markRequestsSeen(ids: readonly string[]): Promise<void> {
  const [first, ...more] = ids.filter(Boolean).map((id) => doc(db, 'friendRequests', id));
  if (!first) return;
  try {
    if (more.length === 0) return await updateDoc(first, SEEN);
    const batch = writeBatch(db);
    for (const request of [first, ...more]) batch.update(request, SEEN);
    await batch.commit();
  } catch (error) {
    // They are marked the next time.
    quietly(error);
  }
}
