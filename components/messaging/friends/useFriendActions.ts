/*
 * Opens a chat with a friend or ends the friendship, each as a deed that takes one run at a time
 * and names the friend concerned. The code that talks to the backend is loaded on the first press
 * that needs it.
 */
import { useState } from 'react';
import { useBusy } from '@/components/core/useBusy';
import { useIsShown, useRouter } from '@/router';
import type { Friend } from '@/services/friends/friend';
import { askInBox } from '@/services/messageBox';
import type { ChatActor } from '@/services/messaging/chatActor';
import { directChatId } from '@/services/messaging/directChat';
import { roomAddress } from '@/services/messaging/roomAddress';
import { quietly } from '@/utils/quietly';

/** One deed at a time, and with whom it is being done. */
function useDeed(deed: (friend: Friend) => Promise<void>) {
  const [uid, setUid] = useState<string>();
  const { busy, run } = useBusy();
  const start = (friend: Friend) =>
    run(() => {
      setUid(friend.uid);
      return deed(friend);
    });
  // The uid stays set after a deed has ended, so it counts only while busy.
  return [start, busy ? uid : undefined] as const;
}

export function useFriendActions(me: ChatActor | null) {
  const router = useRouter();
  const isShown = useIsShown();

  const [open, opening] = useDeed(async ({ uid, name, photoURL }) => {
    if (!me) return;
    const other = { uid, name, photoURL };
    try {
      const { ensureDirectChat } = await import('@/services/messaging/directChats');
      await ensureDirectChat(me, other);
    } catch (error) {
      // The room makes the chat with its first message.
      quietly(error);
    }
    // Creating the chat takes time; somebody who has left the screen meanwhile isn't pulled into
    // the room.
    if (isShown()) router.push(roomAddress(directChatId(me.uid, uid), other));
  });

  const [remove, leaving] = useDeed(async ({ uid, name }) => {
    // Asked within the deed, so a refusal ends it before anything is loaded or sent.
    if (!askInBox(`${name} arkadaşlıktan çıkarılsın mı?`)) return;
    try {
      const { removeFriend } = await import('@/services/friends/friendCalls');
      await removeFriend(uid);
    } catch (error) {
      // The friend stays in the list.
      quietly(error);
    }
  });
  return { open, opening, remove, leaving };
}
