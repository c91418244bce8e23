import { listSource } from '@/services/backend/useLive';
import type { Friend } from './friend';
import type { FriendRequest } from './friendRequest';

const watchers = () => import('./watchFriends');

/** The newest friendship first. */
export const friendsSource = listSource<Friend>(async () => (await watchers()).watchFriends);
/** Who wants to be this user's friend. */
export const friendRequestsSource = listSource<FriendRequest>(
  async () => (await watchers()).watchFriendRequests,
);
/** The ids of those whom this user has asked. */
export const askedPeopleSource = listSource<string>(async () => (await watchers()).watchAskedPeople);
