import type { InboxTab } from '@/services/messaging/inbox/inboxEntry';

export type InboxWords = Record<InboxTab, string> & {
  caption: string;
  title: string;
  unread: (count: number) => string;
  search: string;
  nothingFound: string;
  noMatch: (search: string) => string;
  /** Beside the list while no conversation is open. */
  choose: string;
  chooseHint: string;
  /** Of a chat that the address asks for. */
  direct: string;
  /** In place of a name that the address leaves out. */
  stranger: string;
};
