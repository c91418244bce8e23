import { useFocusEffect } from '@/router';
import { isWatched, subscribeAttention } from '@/services/attention';
import type { ChatRoom } from '@/services/messaging/ChatRoom';

/** What arrives counts as read only while somebody looks at this screen. */
export function useReadWhileSeen(room: ChatRoom) {
  useFocusEffect(() => {
    const look = () => room.setFocused(isWatched());
    look();
    const stop = subscribeAttention(look);
    return () => {
      stop();
      room.setFocused(false);
    };
  }, [room]);
}
