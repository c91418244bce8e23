import type { ChatSide } from './chatMessage';
import type { ChatPerson } from './directChat';

/** Where a chat opens. Of a direct chat the address tells who the other one is: before the first word nothing else does. */
export function roomAddress(id: string, other?: ChatPerson): string {
  if (!other) return `/chat/${id}`;
  const { uid, name, photoURL } = other;
  return `/chat/${id}?${new URLSearchParams({ otherUid: uid, otherName: name, otherPhoto: photoURL ?? '' })}`;
}

export const inboxAddress = (side: ChatSide | undefined) =>
  side === 'company' ? '/(company)/company-chats' : '/(app)/chats';
