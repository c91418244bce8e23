/*
 * Decides where a conversation with another player opens. On a mobile layout `write` goes straight
 * to the room's route; otherwise the chosen person is kept in state for the caller to show, and
 * `expand` can carry them over to the inbox route. Without an account nothing opens.
 */
import { useState } from 'react';
import { useBreakpoints } from '@/components/core/useBreakpoints';
import { useCompanyIdentity } from '@/components/core/useCompanyIdentity';
import { useRouter } from '@/router';
import type { Profile } from '@/services/account/accountDocument';
import { chatActorOf } from '@/services/messaging/chatActor';
import { type ChatPerson, directChatId } from '@/services/messaging/directChat';
import { inboxAddressWith, roomAddress } from '@/services/messaging/roomAddress';

/** Writing to a player: over the page where there is room for both, on phones in the chat room. */
export function usePlayerChat(account: Profile | null) {
  const router = useRouter();
  const { isMobile } = useBreakpoints();
  const company = useCompanyIdentity();
  const me = account && chatActorOf(account, company);
  const [other, setOther] = useState<ChatPerson | null>(null);

  const write = ({ uid, name, photoURL }: ChatPerson) => {
    if (!me) return;
    // Copies just these three fields, so nothing else the caller's object carries reaches the
    // address or the state.
    const player = { uid, name, photoURL };
    if (isMobile) router.push(roomAddress(directChatId(me.uid, uid), player));
    else setOther(player);
  };
  const close = () => setOther(null);
  const expand = () => {
    if (!me || !other) return;
    // `other` is still this render's value after the reset, so the address below gets the person.
    close();
    router.push(inboxAddressWith(other, me.uid, me.side));
  };
  return { me, other, write, close, expand };
}
