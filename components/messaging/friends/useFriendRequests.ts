import { useState } from 'react';
import { useBusy } from '@/components/core/useBusy';
import { useLive } from '@/services/backend/useLive';
import { friendRequestsSource } from '@/services/friends/friendSources';
import { quietly } from '@/utils/quietly';

/** Who wants to be this user's friend, and the answer to it, one at a time. The backend takes what is answered away. */
export function useFriendRequests(uid: string | null) {
  const { items: requests } = useLive(friendRequestsSource, uid);
  const [asked, setAsked] = useState<string>();
  const { busy, run } = useBusy();
  const answer = (from: string, accept: boolean) =>
    run(async () => {
      setAsked(from);
      try {
        const { respondFriendRequest } = await import('@/services/friends/friendCalls');
        await respondFriendRequest(from, accept);
      } catch (error) {
        // The request stays and can be answered again.
        quietly(error);
      }
    });
  return { requests, answering: busy ? asked : undefined, answer };
}
