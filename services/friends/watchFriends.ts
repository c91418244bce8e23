/*
 * Three live lists about friendships, each a query handed to watchList together with a label. Two
 * of them reshape the items before publishing; the status is passed on untouched.
 */
import { collection, orderBy, query, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import { watchList } from '@/services/backend/watchList';
import type { Friend } from './friend';
import type { FriendRequest } from './friendRequest';

/**
 * watchList delivers items with an id, while a Friend is known by its uid, so the id is copied
 * over. Missing items are published as an empty list.
 */
export const watchFriends: Watch<LiveItems<Friend>> = (uid, publish, fail) =>
  watchList<Friend & { id: string }>(
    'Arkadaşlar',
    query(collection(db, 'users', uid, 'friends'), orderBy('addedAt', 'desc')),
    ({ items = [] }, status) =>
      publish({ items: items.map((friend) => ({ ...friend, uid: friend.id })) }, status),
    fail,
  );

const requests = (side: 'from' | 'to', uid: string) =>
  query(collection(db, 'friendRequests'), where(side, '==', uid));

export const watchFriendRequests: Watch<LiveItems<FriendRequest>> = (uid, ...answers) =>
  watchList('Gelen arkadaşlık istekleri', requests('to', uid), ...answers);

/**
 * Only the ids of the people asked are published; a request without a recipient drops out in
 * flatMap.
 */
export const watchAskedPeople: Watch<LiveItems<string>> = (uid, publish, fail) =>
  watchList<FriendRequest>(
    'Giden arkadaşlık istekleri',
    requests('from', uid),
    ({ items = [] }, status) => publish({ items: items.flatMap(({ to }) => to ?? []) }, status),
    fail,
  );
