import { readTime, type StoredTime } from '@/utils/dates/readTime';
import { matchesSearch } from '@/utils/text/normalizeSearch';
import type { ChatKind } from '../chatMessage';
import type { ChatFolder } from './chatFolder';

/** One conversation in an inbox, or somebody with whom one can begin. */
export type InboxEntry = {
  /** As in the chat's address. */
  id: string;
  kind: ChatKind;
  /** The company or person: everything with them lies in one folder. Empty for the support team. */
  otherUid: string;
  name: string;
  photoURL?: string | null;
  /** Of the conversation, beneath the name. */
  title: string;
  /** What a search finds besides the name. */
  words: string;
  lastMessage?: string;
  lastMessageTime?: StoredTime | null;
  unread: boolean;
  isArchived: boolean;
  isMuted?: boolean;
};

type Dated = Pick<InboxEntry, 'unread'> & { lastMessageTime?: unknown };
const timeOf = ({ lastMessageTime }: Dated) => readTime(lastMessageTime) ?? 0;

/** What is new comes first, then what is newest; what has no time keeps its order at the end. */
export const newestFirst = <Item extends Dated>(items: readonly Item[]): Item[] =>
  [...items].sort((a, b) => Number(b.unread) - Number(a.unread) || timeOf(b) - timeOf(a));

export type InboxTab = 'active' | 'archive';

export function visibleEntries(entries: readonly InboxEntry[], tab: InboxTab, search: string) {
  return entries.filter(
    ({ name, words, isArchived }) =>
      isArchived === (tab === 'archive') && matchesSearch([name, words], search),
  );
}

/** Threads, not folders. */
export const countUnread = (entries: readonly InboxEntry[]) => entries.filter(({ unread }) => unread).length;

const folderIdOf = ({ kind, otherUid, id }: InboxEntry) => (kind === 'support' ? id : otherUid || id);

/** One folder for each company or person, in the order in which an inbox shows them. */
export function foldEntries(entries: readonly InboxEntry[]): ChatFolder<InboxEntry>[] {
  const folders = new Map<string, InboxEntry[]>();
  for (const entry of entries) {
    const id = folderIdOf(entry);
    folders.set(id, [...(folders.get(id) ?? []), entry]);
  }
  return newestFirst(
    [...folders].map(([id, members]) => {
      const [first] = members as [InboxEntry, ...InboxEntry[]];
      const newest = members.reduce((best, entry) => (timeOf(entry) > timeOf(best) ? entry : best), first);
      const unreadCount = countUnread(members);
      return {
        ...{ id, title: first.name, lastMessageTime: newest.lastMessageTime },
        ...{ unread: unreadCount > 0, unreadCount },
        ...{ avatarPhotoURL: first.photoURL, avatarIsSupport: first.kind === 'support' },
        threads: newestFirst(members).map((entry) => ({
          ...{ id: entry.id, title: entry.title, lastMessage: entry.lastMessage },
          ...{ lastMessageTime: entry.lastMessageTime, unread: entry.unread, raw: entry },
        })),
      };
    }),
  );
}
