import type { LiveSource } from '@/services/liveData/useLive';
import type { Friend } from './friend';
import type { FriendRequest } from './friendRequest';

/** Undefined until the backend has answered. */
export const friendsSource: LiveSource<{ friends?: Friend[] }> = {
  start: () => ({}),
  load: async () => {
    const { subscribeFriends } = await import('./subscribeFriends');
    return (uid, publish) => subscribeFriends(uid, (friends) => publish({ friends }));
  },
};

export const friendRequestsSource: LiveSource<{ requests: FriendRequest[] }> = {
  start: () => ({ requests: [] }),
  load: async () => {
    const { subscribeIncomingRequests } = await import('./subscribeIncomingRequests');
    return (uid, publish) => subscribeIncomingRequests(uid, (requests) => publish({ requests }));
  },
};
