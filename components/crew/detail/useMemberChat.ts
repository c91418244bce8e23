/*
 * Opens a direct chat with a crew member and moves to its room. The sheet is left only after the
 * room exists, so a failure can still be told where the button was pressed.
 */
import { useBusy } from '@/components/core/useBusy';
import { useChatActor } from '@/components/messaging/useChatActor';
import { tx } from '@/i18n/tx';
import { useIsShown, useRouter } from '@/router';
import type { CrewMember } from '@/services/crew/crewMember';
import { tellInBox } from '@/services/messageBox';
import { roomAddress } from '@/services/messaging/roomAddress';

/** Writes to a crew member as the company. */
export function useMemberChat({ userUid, name, photoURL }: CrewMember, onLeave: () => void) {
  const me = useChatActor();
  const router = useRouter();
  const isShown = useIsShown();
  const { busy, run } = useBusy();
  const open = () =>
    run(async () => {
      if (!userUid)
        return tellInBox(tx('Bu personelin Keldo hesabı bulunmamaktadır (veya henüz eşleştirilmemiştir).'));
      try {
        // Thrown inside the try so that a missing actor ends in the same message as a failed
        // import or request.
        if (!me) throw new Error('no account yet');
        const { ensureDirectChat } = await import('@/services/messaging/directChats');
        const other = { uid: userUid, name: name || 'Personel', photoURL };
        const id = await ensureDirectChat(me, other);
        // Someone who has left during the wait is neither moved to the room nor shown an error.
        if (!isShown()) return;
        onLeave();
        router.push(roomAddress(id, other));
      } catch {
        if (isShown()) tellInBox(tx('Sohbet başlatılırken bir hata oluştu.'));
      }
    });
  return { isConnecting: busy, open };
}
