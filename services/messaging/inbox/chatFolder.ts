import type { StoredTime } from '@/utils/dates/readTime';

export type FolderThread<Entry = unknown> = {
  id: string;
  title: string;
  /** As stored. */
  lastMessage?: string;
  lastMessageTime?: StoredTime | number | null;
  unread: boolean;
  /** The inbox's own entry. */
  raw: Entry;
};

/** Everything with one company or person, or with the support team. */
export type ChatFolder<Entry = unknown> = {
  id: string;
  title: string;
  /** Of the newest thread. */
  lastMessageTime?: StoredTime | number | null;
  unread: boolean;
  unreadCount?: number;
  avatarPhotoURL?: string | null;
  avatarIsSupport?: boolean;
  /** At least one. */
  threads: readonly FolderThread<Entry>[];
};
