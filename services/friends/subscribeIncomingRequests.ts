import { collection, limit, onSnapshot, query, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { meterQuery } from '@/services/meters/readMeter';
import type { FriendRequest } from './friendRequest';

const MOST = 100;

/** Who wants to be this user's friend, live; nobody when the backend refuses to tell. */
export const subscribeIncomingRequests = (uid: string, listener: (requests: FriendRequest[]) => void) =>
  onSnapshot(
    query(collection(db, 'friendRequests'), where('to', '==', uid), limit(MOST)),
    ({ docs }) => {
      meterQuery('Gelen arkadaşlık istekleri', docs, 'listen');
      listener(docs.map((request) => ({ ...request.data(), id: request.id })));
    },
    () => listener([]),
  );
