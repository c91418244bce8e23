import { useEffect, useLayoutEffect, useState } from 'react';
import { useOnLeave } from '@/router';
import { ChatRoom, type ChatRoomOptions } from '@/services/messaging/ChatRoom';
import type { ChatActor } from '@/services/messaging/chatActor';
import type { ChatThread } from '@/services/messaging/chatThread';
import { soundPlayer } from '@/services/voice/soundPlayer';

/**
 * The chat is open while the component that calls this is on the screen, with its last messages from the first picture
 * on. Give the component a key for each thread.
 */
export function useRoom(thread: ChatThread, me: ChatActor, options: ChatRoomOptions): ChatRoom | null {
  const [room, setRoom] = useState<ChatRoom | null>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for all of them
  useLayoutEffect(() => {
    const opened = new ChatRoom(thread, me, options);
    setRoom(opened);
    return () => opened.close();
  }, []);
  useEffect(() => {
    if (room) room.me = me;
  }, [room, me]);
  useOnLeave(() => soundPlayer.stop()); // not a player by itself: it goes when its row is scrolled out of sight
  return room;
}
