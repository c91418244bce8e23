import type { StoredTime } from '@/utils/dates/readTime';
import type { ChatSwitches } from './chatSwitches';

/** Somebody as a chat shows them. */
export type ChatPerson = { uid: string; name: string; photoURL?: string | null };

/** `directChats/{the two ids, sorted and joined by "_"}`: the summary of a chat between two people. */
export type DirectChat = {
  id: string;
  participants?: string[];
  /** As known to whoever wrote last. */
  participantInfo?: Record<string, ChatPerson>;
  lastMessage?: string;
  /** Null until somebody writes. */
  lastMessageTime?: StoredTime | null;
  lastSenderId?: string | null;
  unread?: Record<string, boolean>;
  createdAt?: StoredTime | null;
  updatedAt?: StoredTime | null;
  archived?: boolean;
} & ChatSwitches;

/** The same for both of them. */
export const directChatId = (one: string, other: string) => [one, other].sort().join('_');
