import type { SupportChat } from '../supportChat';
import type { InboxEntry } from './inboxEntry';

/** None before the first word. */
export function supportEntry(
  me: string,
  chat: SupportChat | null | undefined,
  title: string,
  name = 'Keldo Resmî Destek',
): InboxEntry[] {
  if (!chat?.lastMessageTime) return [];
  const { lastMessage, lastMessageTime, unreadUser } = chat;
  return [
    {
      ...{ id: `support_${me}`, kind: 'support', otherUid: '', name, title, words: title },
      ...{ lastMessage, lastMessageTime, unread: Boolean(unreadUser), isArchived: false },
    },
  ];
}
