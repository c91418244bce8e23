import {
  collection,
  doc,
  limit,
  onSnapshot,
  orderBy,
  query,
  runTransaction,
  serverTimestamp,
  updateDoc,
  where,
} from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { meterQuery } from '@/services/meters/readMeter';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import type { ChatPerson, DirectChat } from './directChat';
import { directChatId, isNamed } from './directChat';

const MOST = 200;
/** Of ids that an older version made. */
const OLD = 'dm_';

const chatOf = (id: string) => doc(db, 'directChats', id);
/** What a chat stores of somebody. */
export const cardOf = ({ uid, name, photoURL }: ChatPerson): ChatPerson => ({
  uid,
  name,
  photoURL: photoURL ?? null,
});

/** Makes the summary when there is none; one that the other side has made meanwhile stays as it is. */
export const createDirectChat = (id: string, people: readonly ChatPerson[]) =>
  runTransaction(db, async (transaction) => {
    if ((await transaction.get(chatOf(id))).exists()) return;
    const participants = id.split('_');
    transaction.set(chatOf(id), {
      participants,
      participantInfo: Object.fromEntries(
        people.filter(isNamed).map((person) => [person.uid, cardOf(person)]),
      ),
      ...{ lastMessage: '', lastMessageTime: null, lastSenderId: null },
      unread: Object.fromEntries(participants.map((uid) => [uid, false])),
      ...{ createdAt: serverTimestamp(), updatedAt: serverTimestamp() },
    } satisfies NewDocument<DirectChat>);
  });

/** Opens a chat between two people, unless they have one, and gives its id. */
export async function ensureDirectChat(me: ChatPerson, other: ChatPerson): Promise<string> {
  const id = directChatId(me.uid, other.uid);
  await createDirectChat(id, [me, other]);
  return id;
}

export const subscribeDirectChat = (id: string, listener: (chat: DirectChat | null) => void) =>
  onSnapshot(chatOf(id), (chat) => listener(chat.exists() ? { ...chat.data(), id } : null));

/** Somebody's direct chats in which a word has been written, live, newest first; none when the backend refuses. */
export const subscribeMyDirectChats = (uid: string, listener: (chats: DirectChat[]) => void) =>
  onSnapshot(
    query(
      collection(db, 'directChats'),
      where('participants', 'array-contains', uid),
      orderBy('updatedAt', 'desc'),
      limit(MOST),
    ),
    ({ docs }) => {
      meterQuery('Direkt sohbetler', docs, 'listen');
      // The time of an own message is not known until the server has answered.
      const chats = docs.map(
        (chat): DirectChat => ({
          ...chat.data({ serverTimestamps: 'estimate' }),
          id: chat.id,
        }),
      );
      listener(chats.filter(({ id, lastMessageTime }) => !id.startsWith(OLD) && lastMessageTime));
    },
    () => listener([]),
  );

/** In how many direct chats somebody has something to read, live. */
export const watchUnreadDirectChats = (uid: string, listener: (count: number) => void) =>
  onSnapshot(
    query(
      collection(db, 'directChats'),
      where('participants', 'array-contains', uid),
      where(`unread.${uid}`, '==', true),
      limit(MOST),
    ),
    ({ docs }) => {
      meterQuery('Okunmamış direkt sohbetler', docs, 'listen');
      listener(docs.filter((chat) => !chat.id.startsWith(OLD) && chat.get('lastMessageTime')).length);
    },
    () => listener(0),
  );

export const markDirectChatRead = (id: string, uid: string) =>
  updateDoc(chatOf(id), { [`unread.${uid}`]: false } satisfies DocumentChange<DirectChat>).catch(() => {});
