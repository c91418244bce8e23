import { useFocusEffect } from '@/router';
import type { ChatRoom } from '@/services/messaging/ChatRoom';

/** What arrives counts as read only while the window has the focus and shows this screen. */
export function useReadWhileSeen(room: ChatRoom, isOn: boolean) {
  useFocusEffect(() => {
    if (!isOn) return;
    const look = () => room.setFocused(document.hasFocus());
    look();
    addEventListener('focus', look);
    addEventListener('blur', look);
    return () => {
      removeEventListener('focus', look);
      removeEventListener('blur', look);
      room.setFocused(false);
    };
  }, [room, isOn]);
}
