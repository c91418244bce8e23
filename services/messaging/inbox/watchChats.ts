import { doc, onSnapshot, type Query } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { LiveItems, Publish } from '@/services/backend/useLive';
import { ESTIMATE, watchList } from '@/services/backend/watchList';
import { watchPages } from '@/services/backend/watchPages';
import type { LoadStatus } from '@/utils/loading';

type Place = {
  label: string;
  collection: string;
  /** The newest first. */
  chats: Query;
  /** The question behind the menu's number: asked twice, it is still read once. */
  unread: Query;
};

/**
 * An inbox's chats in pages, and with them those that hold something new, however old they are: in an inbox they come
 * first.
 */
export function watchChats<Chat extends { id: string }>(
  { label, collection, chats, unread }: Place,
  publish: Publish<LiveItems<Chat>>,
  fail: () => void,
) {
  let pages: LiveItems<Chat> = { items: [] };
  let status: LoadStatus = 'loading';
  let isUnreadKnown = false;
  const older = new Map<string, Chat>();
  /** What has been read meanwhile stays in the list, and is followed by itself. */
  const followed = new Map<string, () => void>();

  const isListed = (wanted: string) => pages.items.some(({ id }) => id === wanted);
  const tell = () => {
    const listed = new Set(pages.items.map(({ id }) => id));
    const others = [...older.values()].filter(({ id }) => !listed.has(id));
    publish({ ...pages, items: [...pages.items, ...others] }, isUnreadKnown ? status : 'loading');
  };
  const follow = (id: string) => {
    const drop = () => {
      older.delete(id);
      tell();
    };
    const close = onSnapshot(
      doc(db, collection, id),
      (chat) => {
        if (!chat.exists()) return drop();
        older.set(id, { ...chat.data(ESTIMATE), id } as Chat);
        tell();
      },
      drop,
    );
    followed.set(id, close);
  };

  const closePages = watchPages<Chat>(
    label,
    chats,
    ({ items = [], more }, answered = status) => {
      pages = { items, more };
      status = answered;
      tell();
    },
    fail,
  );
  const closeUnread = watchList<Chat>(
    label,
    unread,
    ({ items = [] }, answered) => {
      const now = new Set(items.map(({ id }) => id));
      for (const id of older.keys())
        if (!now.has(id) && !followed.has(id)) {
          // Before the backend has answered, the device's memory may be wrong about all of them.
          if (isUnreadKnown && !isListed(id)) follow(id);
          else older.delete(id);
        }
      for (const chat of items) older.set(chat.id, chat);
      isUnreadKnown ||= answered === 'ready';
      tell();
    },
    fail,
  );
  return () => {
    closePages();
    closeUnread();
    for (const close of followed.values()) close();
  };
}
