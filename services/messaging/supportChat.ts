import type { StoredTime } from '@/utils/dates/readTime';

/** `support_chats/{uid}`: the summary of an account's chat with Keldo's staff. */
export type SupportChat = {
  lastMessage?: string;
  lastMessageTime?: StoredTime | null;
  updatedAt?: StoredTime | null;
  /** Keldo's staff has written something that the account's owner has not read, and the reverse. */
  unreadUser?: boolean;
  unreadAdmin?: boolean;
};
