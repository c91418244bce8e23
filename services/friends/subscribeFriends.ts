/*
 * Passes a user's friends to a listener on each change and returns the function that ends the
 * subscription.
 */
import { collection, limit, onSnapshot, orderBy, query } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { meterQuery } from '@/services/meters/readMeter';
import type { Friend } from './friend';

/**
 * Friends beyond the newest 500 are left out.
 */
const MOST = 500;

/** Live, the newest friendship first; nobody when the backend refuses to tell. */
export const subscribeFriends = (uid: string, listener: (friends: Friend[]) => void) =>
  onSnapshot(
    query(collection(db, 'users', uid, 'friends'), orderBy('addedAt', 'desc'), limit(MOST)),
    ({ docs }) => {
      meterQuery('Arkadaşlar', docs, 'listen');
      // The document id is written last, so it wins over a stored uid.
      listener(docs.map((friend) => ({ ...friend.data(), uid: friend.id }) as Friend));
    },
    () => listener([]),
  );
