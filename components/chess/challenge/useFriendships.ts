import { useEffect, useState } from 'react';
import { messageOf } from '@/components/chess/messageOf';
import { useBusy } from '@/components/core/useBusy';
import { tx } from '@/i18n/tx';
import { sendFriendRequest } from '@/services/friends/friendCalls';
import { subscribeOutgoingRequests } from '@/services/friends/friendRequests';
import { subscribeFriends } from '@/services/friends/subscribeFriends';
import { tellInBox } from '@/services/messageBox';

export type Friendship = 'unknown' | 'asking' | 'friend' | 'asked' | 'none';

type AskOptions = {
  /** Told whether the other one has to answer first; otherwise the two are friends now. */
  onAnswer?: (isSent: boolean) => void;
  onFailure?: (error: unknown) => void;
};

type People = ReadonlySet<string>;
const tellFailure = (error: unknown) => tellInBox(messageOf(error, tx('İstek gönderilemedi.')));

/** How the user stands with other people, and the way to ask one of them at a time. */
export function useFriendships(uid: string | null) {
  // Null until the list has arrived.
  const [friends, setFriends] = useState<People | null>(null);
  const [asked, setAsked] = useState<People | null>(null);
  const [asking, setAsking] = useState<string | null>(null);
  const { run } = useBusy();

  useEffect(() => {
    if (!uid) return;
    const stops = [
      subscribeFriends(uid, (list) => setFriends(new Set(list.map((friend) => friend.uid)))),
      subscribeOutgoingRequests(uid, (list) => setAsked(new Set(list))),
    ];
    return () => {
      for (const stop of stops) stop();
      setFriends(null);
      setAsked(null);
    };
  }, [uid]);

  const askFriend = (target: string, { onAnswer, onFailure = tellFailure }: AskOptions = {}) =>
    run(async () => {
      if (!uid) return;
      setAsking(target);
      try {
        const isSent = (await sendFriendRequest(target)) === 'sent';
        const addTo = isSent ? setAsked : setFriends;
        addTo((known) => new Set([...(known ?? []), target]));
        onAnswer?.(isSent);
      } catch (error) {
        onFailure(error);
      } finally {
        setAsking(null);
      }
    });

  function friendshipWith(other: string): Friendship {
    if (asking === other) return 'asking';
    if (friends?.has(other)) return 'friend';
    if (asked?.has(other)) return 'asked';
    return friends && asked ? 'none' : 'unknown';
  }

  return { friendshipWith, askFriend };
}
