/*
 * Gives a room's menu its mute and block states and the handlers that change them or end a
 * friendship. The states are read from the room's store, so they follow its summary rather than
 * the click itself.
 */
import { useSyncExternalStore } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { tx } from '@/i18n/tx';
import { useIsShown } from '@/router';
import { removeFriend } from '@/services/friends/friendCalls';
import { askInBox } from '@/services/messageBox';
import type { ChatRoom } from '@/services/messaging/ChatRoom';
import type { RoomHead } from './useRoomHead';

/** Muting, blocking and the end of a friendship. */
export function useChatSwitches(
  room: ChatRoom,
  { isSupport, other }: RoomHead,
  canUnfriend: boolean,
  onGone: () => void,
) {
  const { showAlert } = useAlert();
  const isShown = useIsShown();
  const { summary } = useSyncExternalStore(room.subscribe, room.getState);
  const me = room.me.uid;
  const refuse = (message: string) =>
    void showAlert({ type: 'warning', cancelText: null, title: tx('Destek Sohbeti'), message });

  async function unfriend() {
    const name = other?.name || tx('Arkadaş');
    // Without a known other person nothing is asked and nothing happens.
    if (!other || !askInBox(tx('{name} arkadaşlıktan çıkarılsın mı?', { name }))) return;
    // A rejected call becomes false, so a failure keeps the room open instead of throwing.
    const isGone = await removeFriend(other.uid).then(
      () => true,
      () => false,
    );
    // The screen may have been left during the call; onGone must not act then.
    if (isGone && isShown()) onGone();
  }
  return {
    isMuted: summary?.mutedBy?.[me] === true,
    isBlocked: summary?.blockedBy?.[me] === true,
    // In the support chat the handler still exists, but explains the refusal instead of flipping
    // the switch.
    onMute: () =>
      isSupport ? refuse(tx('Destek sohbetini sessize alamazsınız.')) : void room.flip('mutedBy'),
    onBlock: () =>
      isSupport ? refuse(tx('Destek ekibini engelleyemezsiniz.')) : void room.flip('blockedBy'),
    onUnfriend: canUnfriend && room.thread.kind === 'direct' ? unfriend : undefined,
  };
}
