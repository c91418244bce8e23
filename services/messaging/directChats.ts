import { collection, doc, onSnapshot, orderBy, query, serverTimestamp, where } from 'firebase/firestore';
import { tx } from '@/i18n/tx';
import { db } from '@/services/backend/db';
import { transact } from '@/services/backend/transact';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import { meterQuery } from '@/services/meters/readMeter';
import type { NewDocument } from '@/services/storedDocument';
import type { ChatPerson, DirectChat } from './directChat';
import { directChatId } from './directChat';
import { isBegun } from './inbox/isBegun';
import { watchChats } from './inbox/watchChats';

const STAND_INS = ['Arkadaş', 'Kullanıcı', 'Denizci', 'Şirket', 'Sohbet'];
/** Whether it is known who this is: only then does the card belong into a chat, which may hold a better one. */
export const isNamed = ({ name }: ChatPerson) =>
  name !== '' && !STAND_INS.some((word) => name === word || name === tx(word));

const chatOf = (id: string) => doc(db, 'directChats', id);
/** What a chat stores of somebody. */
export const cardOf = ({ uid, name, photoURL }: ChatPerson): ChatPerson => ({
  uid,
  name,
  photoURL: photoURL ?? null,
});

/** Makes the summary when there is none; one that the other side has made meanwhile stays as it is. */
export const createDirectChat = (id: string, people: readonly ChatPerson[]) =>
  transact(async (transaction) => {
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

const chatsOf = (uid: string) =>
  query(collection(db, 'directChats'), where('participants', 'array-contains', uid));

const unreadChatsOf = (uid: string) => query(chatsOf(uid), where(`unread.${uid}`, '==', true));

export const watchDirectChats: Watch<LiveItems<DirectChat>> = (uid, ...answers) =>
  watchChats(
    {
      label: 'Direkt sohbetler',
      collection: 'directChats',
      chats: query(chatsOf(uid), orderBy('updatedAt', 'desc')),
      unread: unreadChatsOf(uid),
    },
    ...answers,
  );

/** In how many direct chats somebody has something to read, live. */
export const watchUnreadDirectChats = (uid: string, listener: (count: number) => void) =>
  onSnapshot(
    unreadChatsOf(uid),
    ({ docs }) => {
      meterQuery('Okunmamış direkt sohbetler', docs, 'listen');
      listener(docs.filter((chat) => isBegun({ ...chat.data(), id: chat.id })).length);
    },
    () => listener(0),
  );
