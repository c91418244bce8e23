import { collection, doc, limit, onSnapshot, query, updateDoc, where, writeBatch } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { meterQuery } from '@/services/meters/readMeter';
import type { DocumentChange } from '@/services/storedDocument';
import type { FriendRequest } from './friendRequest';

const MOST = 100;
const SEEN = { seenByTo: true } satisfies DocumentChange<FriendRequest>;

/** Whom this user has asked, live; nobody when the backend refuses to tell. */
export const subscribeOutgoingRequests = (uid: string, listener: (asked: string[]) => void) =>
  onSnapshot(
    query(collection(db, 'friendRequests'), where('from', '==', uid), limit(MOST)),
    ({ docs }) => {
      meterQuery('Giden arkadaşlık istekleri', docs, 'listen');
      listener(docs.map((request) => request.get('to')).filter(Boolean));
    },
    () => listener([]),
  );

/** Takes the mark from requests that are on the screen. Never fails. */
export async function markRequestsSeen(ids: readonly string[]): Promise<void> {
  const [first, ...more] = ids.filter(Boolean).map((id) => doc(db, 'friendRequests', id));
  if (!first) return;
  try {
    if (more.length === 0) return await updateDoc(first, SEEN);
    const batch = writeBatch(db);
    for (const request of [first, ...more]) batch.update(request, SEEN);
    await batch.commit();
  } catch {
    // They are marked the next time.
  }
}
