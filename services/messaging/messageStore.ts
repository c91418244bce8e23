import {
  type DataSnapshot,
  endBefore,
  get,
  limitToLast,
  onChildAdded,
  onValue,
  orderByChild,
  push,
  query,
  ref,
  remove,
  serverTimestamp,
  set,
  update,
} from 'firebase/database';
import { rtdb } from '@/services/backend/rtdb';
import { quietly } from '@/utils/quietly';
import type { ChatKind, ChatMessage, NewMessage, ReceivedMessage } from './chatMessage';

const WINDOW = 100;
const PAGE = 50;

export const chatPath = (kind: ChatKind, chatId: string) => `chats/${kind}/${chatId}/messages`;
const messagesOf = (kind: ChatKind, chatId: string) => ref(rtdb, chatPath(kind, chatId));
const messageOf = (kind: ChatKind, chatId: string, id: string) =>
  ref(rtdb, `${chatPath(kind, chatId)}/${id}`);
const newestOf = (kind: ChatKind, chatId: string, limit: number) =>
  query(messagesOf(kind, chatId), orderByChild('createdAt'), limitToLast(limit));

const messageIn = (child: DataSnapshot): ReceivedMessage => ({ ...child.val(), id: child.key });

/** In the order of the query: by time, and those of one moment by their keys. */
function messagesIn(snapshot: DataSnapshot): ReceivedMessage[] {
  const messages: ReceivedMessage[] = [];
  snapshot.forEach((child) => {
    messages.push(messageIn(child));
  });
  return messages;
}

/** Made here, without asking the backend. */
export const newMessageId = (kind: ChatKind, chatId: string) => push(messagesOf(kind, chatId)).key!;

/** Settles when the backend has the message. A second attempt names the id of the first, so that none arrives twice. */
export async function sendMessage(
  kind: ChatKind,
  chatId: string,
  message: NewMessage,
  id = newMessageId(kind, chatId),
): Promise<string> {
  await set(messageOf(kind, chatId, id), { ...message, createdAt: serverTimestamp() });
  return id;
}

export async function fetchMessage(kind: ChatKind, chatId: string, id: string): Promise<ChatMessage | null> {
  return (await get(messageOf(kind, chatId, id))).val();
}

/** The newest messages as a whole list, oldest first, on every change. */
export const subscribeToAllMessages = (
  kind: ChatKind,
  chatId: string,
  listener: (messages: ReceivedMessage[]) => void,
  limit = WINDOW,
  /** The chat is not the reader's: there will be no answer. */
  onRefused: (error: unknown) => void = quietly,
) => onValue(newestOf(kind, chatId, limit), (snapshot) => listener(messagesIn(snapshot)), onRefused);

/** The newest messages and every later one, each once. */
export const subscribeToMessages = (
  kind: ChatKind,
  chatId: string,
  listener: (message: ReceivedMessage) => void,
  limit = PAGE,
) => onChildAdded(newestOf(kind, chatId, limit), (child) => child.val() && listener(messageIn(child)));

/** The page before a moment, oldest first. */
export async function fetchOlderMessages(kind: ChatKind, chatId: string, before: number, limit = PAGE) {
  const older = query(
    messagesOf(kind, chatId),
    orderByChild('createdAt'),
    endBefore(before),
    limitToLast(limit),
  );
  return messagesIn(await get(older));
}

export const deleteMessageForUser = (kind: ChatKind, chatId: string, id: string, uid: string) =>
  update(messageOf(kind, chatId, id), { [`deletedFor/${uid}`]: true });

/** Its text goes, also where `quotes` repeat it. Only the sender's word takes a message from everybody. */
export const deleteMessageForEveryone = (
  kind: ChatKind,
  chatId: string,
  id: string,
  quotes: readonly string[],
) =>
  update(messagesOf(kind, chatId), {
    ...{ [`${id}/deletedForEveryone`]: true, [`${id}/text`]: '' },
    ...Object.fromEntries(quotes.map((quote) => [`${quote}/replyTo/text`, ''])),
  });

export async function markMessagesAsRead(
  kind: ChatKind,
  chatId: string,
  ids: readonly string[],
  uid: string,
) {
  if (ids.length === 0) return;
  await update(messagesOf(kind, chatId), Object.fromEntries(ids.map((id) => [`${id}/readBy/${uid}`, true])));
}

export async function toggleReaction(kind: ChatKind, chatId: string, id: string, emoji: string, uid: string) {
  const own = ref(rtdb, `${chatPath(kind, chatId)}/${id}/reactions/${emoji}/${uid}`);
  const isThere = (await get(own)).exists();
  await (isThere ? remove(own) : set(own, true));
}
