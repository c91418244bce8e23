import { type DocumentSnapshot, FieldValue } from 'firebase-admin/firestore';
import type { Application } from '@/services/applications/application';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import { db } from '../shared/backend';
import type { Chat } from './chat';

/** What a chat's notices have in common: a press on them opens it. */
export const ABOUT: Record<Chat['kind'], (id: string) => Partial<NotificationDocument>> = {
  application: (appId) => ({ type: 'chat_message', appId }),
  direct: (chatId) => ({ type: 'direct_message', chatId }),
  support: (userId) => ({ type: 'support_chat', userId }),
};

/** Who has something to read in a chat, as its summary says. */
const READERS: Record<Chat['kind'], (chat: DocumentSnapshot) => Record<string, boolean | undefined>> = {
  application: (chat) => {
    const application: Partial<Application> = chat.data() ?? {};
    const { companyUid = '', candidateUid = '' } = application;
    return { [companyUid]: application.unreadCompany, [candidateUid]: application.unreadCandidate };
  },
  direct: (chat) => chat.get('unread') ?? {},
  support: (chat) => ({ [chat.id]: chat.get('unreadUser') }),
};

/** The field of a chat's summary that says whether one side has something to read. */
export function unreadField(kind: Chat['kind'], chat: DocumentSnapshot, reader: string): string {
  if (kind === 'direct') return `unread.${reader}`;
  if (kind === 'support') return reader === chat.id ? 'unreadUser' : 'unreadAdmin';
  return reader === chat.get('companyUid') ? 'unreadCompany' : 'unreadCandidate';
}

/** Who had something to read in a chat, and has read it since. */
export function readersSince(kind: Chat['kind'], before: DocumentSnapshot, now: DocumentSnapshot) {
  const unread = READERS[kind](now);
  const readers = Object.entries(READERS[kind](before));
  return readers.flatMap(([uid, wasUnread]) => (uid && wasUnread && !unread[uid] ? [uid] : []));
}

/** The notices of a chat's messages. By chat where they name it: a company has many with something unread. */
export async function noticesOf(uid: string, { type, appId, chatId }: Partial<NotificationDocument>) {
  const notices = db.collection(`users/${uid}/notifications`);
  const found = await (appId
    ? notices.where('appId', '==', appId)
    : chatId
      ? notices.where('chatId', '==', chatId)
      : notices.where('type', '==', type)
  ).get();
  return found.docs.filter((notice) => notice.get('type') === type);
}

/** Who has read a chat has read its notices too. It goes by what the summary says by now. */
export async function settleNotices(kind: Chat['kind'], before: DocumentSnapshot) {
  const readers = readersSince(kind, before, await before.ref.get());
  const notices = await Promise.all(readers.map((uid) => noticesOf(uid, ABOUT[kind](before.id))));
  const change = { read: true, isRead: true, readAt: FieldValue.serverTimestamp() };
  await Promise.all(
    notices
      .flat()
      .filter((notice) => notice.get('read') !== true)
      .map(({ ref }) => ref.update(change).catch(() => {})), // its reader has removed it meanwhile
  );
}
