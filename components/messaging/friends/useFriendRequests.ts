import { friendRequestsSource } from '@/services/friends/friendSources';
import { useLive } from '@/services/liveData/useLive';
import { useFriendAnswer } from './useFriendAnswer';

/** Who wants to be this user's friend, and the answer to it. */
export function useFriendRequests(uid: string | null) {
  const { requests } = useLive(friendRequestsSource, uid);
  return { requests, ...useFriendAnswer() };
}
