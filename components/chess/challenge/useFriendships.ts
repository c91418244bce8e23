import { useState } from 'react';
import { useBusy } from '@/components/core/useBusy';
import { tx } from '@/i18n/tx';
import { useLive } from '@/services/backend/useLive';
import { sendFriendRequest } from '@/services/friends/friendCalls';
import { askedPeopleSource, friendsSource } from '@/services/friends/friendSources';
import { failureText } from '@/services/logging/failureText';
import { tellInBox } from '@/services/messageBox';

export type Friendship = 'unknown' | 'asking' | 'friend' | 'asked' | 'none';

type AskOptions = {
  /** Told whether the other one has to answer first; otherwise the two are friends now. */
  onAnswer?: (isSent: boolean) => void;
  onFailure?: (error: unknown) => void;
};

const tellFailure = (error: unknown) => tellInBox(failureText(error, tx('İstek gönderilemedi.')));

/** How the user stands with other people, and the way to ask one of them at a time. */
export function useFriendships(uid: string | null) {
  const friends = useLive(friendsSource, uid);
  const asked = useLive(askedPeopleSource, uid);
  const [asking, setAsking] = useState<string | null>(null);
  /** The last answer, until the lists have it too. */
  const [told, setTold] = useState<{ other: string; as: Friendship }>();
  const { run } = useBusy();

  const askFriend = (target: string, { onAnswer, onFailure = tellFailure }: AskOptions = {}) =>
    run(async () => {
      if (!uid) return;
      setAsking(target);
      try {
        const isSent = (await sendFriendRequest(target)) === 'sent';
        setTold({ other: target, as: isSent ? 'asked' : 'friend' });
        onAnswer?.(isSent);
      } catch (error) {
        onFailure(error);
      } finally {
        setAsking(null);
      }
    });

  function friendshipWith(other: string): Friendship {
    if (asking === other) return 'asking';
    if (friends.items.some((friend) => friend.uid === other)) return 'friend';
    if (asked.items.includes(other)) return 'asked';
    if (told?.other === other) return told.as;
    return uid && friends.status === 'ready' && asked.status === 'ready' ? 'none' : 'unknown';
  }

  return { friendshipWith, askFriend };
}
