import type { ChatKind } from './chatMessage';

/** Where a chat's messages lie, and the document that sums it up. */
export type ChatThread = {
  kind: ChatKind;
  chatId: string;
  collection: 'applications' | 'support_chats' | 'directChats';
};

const SUPPORT = 'support_';

/** What a chat's id in an address names. Ids of accounts and applications hold no "_". */
export function threadOf(id: string): ChatThread {
  if (id.startsWith(SUPPORT))
    return { kind: 'support', chatId: id.slice(SUPPORT.length), collection: 'support_chats' };
  if (id.includes('_')) return { kind: 'direct', chatId: id, collection: 'directChats' };
  return { kind: 'application', chatId: id, collection: 'applications' };
}

/** The other one of a direct chat. */
export const otherIn = (directChat: string, me: string) => directChat.split('_').find((uid) => uid !== me);
