import type { ChatSide } from './chatMessage';
import { type ChatPerson, directChatId } from './directChat';
import { rememberPerson } from './roomDetails';

/**
 * Where a chat opens. Who the other one of a direct chat is goes along on the device: of an address anybody could make a
 * link that gives people other names.
 */
export function roomAddress(id: string, other?: ChatPerson): string {
  if (!other) return `/chat/${id}`;
  rememberPerson(id, other);
  return `/chat/${id}?${new URLSearchParams({ otherUid: other.uid })}`;
}

export const inboxAddress = (side: ChatSide | undefined) =>
  side === 'company' ? '/(company)/company-chats' : '/(app)/chats';

/** The inbox, with the chat between these two open. */
export function inboxAddressWith(other: ChatPerson, me: string, side: ChatSide | undefined): string {
  const dmId = directChatId(me, other.uid);
  rememberPerson(dmId, other);
  return `${inboxAddress(side)}?${new URLSearchParams({ dmId, dmOtherUid: other.uid })}`;
}
