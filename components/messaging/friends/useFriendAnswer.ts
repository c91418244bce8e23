import { useState } from 'react';
import { useBusy } from '@/components/core/useBusy';

/** Answers friend requests, one at a time. The backend takes what is answered away. */
export function useFriendAnswer() {
  const [asked, setAsked] = useState<string>();
  const { busy, run } = useBusy();
  const answer = (from: string, accept: boolean) =>
    run(async () => {
      setAsked(from);
      try {
        const { respondFriendRequest } = await import('@/services/friends/friendCalls');
        await respondFriendRequest(from, accept);
      } catch {
        // The request stays and can be answered again.
      }
    });
  return { answering: busy ? asked : undefined, answer };
}
