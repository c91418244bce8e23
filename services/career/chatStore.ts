import {
  collection,
  deleteDoc,
  doc,
  getDocFromServer,
  getDocs,
  limit,
  limitToLast,
  onSnapshot,
  orderBy,
  query,
  runTransaction,
  serverTimestamp,
  setDoc,
  updateDoc,
  writeBatch,
} from 'firebase/firestore';
import { isStillStreamingOnServer } from '@/services/assistants/answerRules';
import type { AnswerPlace } from '@/services/assistants/followAnswer';
import { chunkArray } from '@/services/backend/chunkArray';
import { db } from '@/services/backend/db';
import { meterQuery } from '@/services/meters/readMeter';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import type { AiChatMessage, AiChatSession } from './aiChat';

const MOST_SESSIONS = 15;
const MOST_MESSAGES = 500;
const LONGEST_TITLE = 35;
/** So many documents one batch may change. */
const BATCH_SIZE = 500;

const sessionsOf = (uid: string) => collection(db, 'users', uid, 'chat_sessions');
const messagesOf = (uid: string, session: string) => collection(sessionsOf(uid), session, 'messages');
const messageAt = ({ uid, conversation, messageId }: AnswerPlace) =>
  doc(messagesOf(uid, conversation), messageId);

/** Newest first. */
export const watchSessions = (
  uid: string,
  show: (sessions: AiChatSession[]) => void,
  fail: () => void,
): (() => void) =>
  onSnapshot(
    query(sessionsOf(uid), orderBy('lastUpdatedAt', 'desc'), limit(MOST_SESSIONS)),
    ({ docs }) => {
      meterQuery('Career · chat_sessions', docs, 'listen');
      show(
        docs.map((session) => {
          const { title, lastUpdatedAt = null, createdAt = null } = session.data();
          return { id: session.id, title: title || 'Yeni Sohbet', lastUpdatedAt, createdAt };
        }),
      );
    },
    fail,
  );

/** Oldest first. A message that has not changed stays the same object. */
export function watchMessages(
  uid: string,
  session: string,
  show: (messages: AiChatMessage[]) => void,
  fail: () => void,
): () => void {
  const known = new Map<string, AiChatMessage>();
  return onSnapshot(
    query(messagesOf(uid, session), orderBy('createdAt'), limitToLast(MOST_MESSAGES)),
    (snapshot) => {
      meterQuery('Career · messages', snapshot.docs, 'listen');
      for (const { doc: changed } of snapshot.docChanges())
        known.set(changed.id, { ...changed.data(), id: changed.id } as AiChatMessage);
      show(snapshot.docs.map(({ id }) => known.get(id)!));
    },
    fail,
  );
}

export const newSessionId = (uid: string) => doc(sessionsOf(uid)).id;

const titleOf = (question: string) =>
  question.length > LONGEST_TITLE ? `${question.slice(0, LONGEST_TITLE)}...` : question;

type Question = {
  uid: string;
  session: string;
  text: string;
  /** The conversation begins with it. */
  isNew: boolean;
  /** Nothing has been asked in it before. */
  isFirst: boolean;
};

export async function storeQuestion({ uid, session, text, isNew, isFirst }: Question): Promise<void> {
  const batch = writeBatch(db);
  const now = serverTimestamp();
  const place = doc(sessionsOf(uid), session);
  const title = titleOf(text);
  if (isNew)
    batch.set(place, { title, createdAt: now, lastUpdatedAt: now } satisfies NewDocument<AiChatSession>);
  else
    batch.update(place, {
      ...(isFirst && { title }),
      lastUpdatedAt: now,
    } satisfies DocumentChange<AiChatSession>);
  const question = { text, sender: 'user', createdAt: now } satisfies NewDocument<AiChatMessage>;
  batch.set(doc(messagesOf(uid, session)), question);
  await batch.commit();
}

/** The message that the server fills. Only after the question is stored, or the two could change places. */
export async function storePlaceholder(uid: string, session: string, startedAt: number): Promise<string> {
  const place = doc(messagesOf(uid, session));
  await setDoc(place, {
    text: '',
    sender: 'ai',
    createdAt: serverTimestamp(),
    isStreaming: true,
    requestStartTimeMs: startedAt,
  } satisfies NewDocument<AiChatMessage>);
  return place.id;
}

/** Ends an answer in the server's place. What the server has ended stays as it is. */
export const endAnswer = (
  place: AnswerPlace,
  change: Pick<AiChatMessage, 'text' | 'reasoningContent' | 'isError' | 'isTimeout'>,
): Promise<void> =>
  runTransaction(db, async (transaction) => {
    const stored = (await transaction.get(messageAt(place))).data();
    if (stored && isStillStreamingOnServer(stored))
      transaction.update(messageAt(place), { ...change, isStreaming: false });
  });

export const isEndedOnServer = async (place: AnswerPlace): Promise<boolean> =>
  (await getDocFromServer(messageAt(place))).get('isStreaming') === false;

export const storeDuration = (
  place: AnswerPlace,
  duration: Pick<AiChatMessage, 'durationMs' | 'durationSec'>,
) => updateDoc(messageAt(place), duration);

/** With all its messages, which nobody would find any more. */
export async function deleteSession(uid: string, session: string): Promise<void> {
  const { docs } = await getDocs(messagesOf(uid, session));
  for (const some of chunkArray(docs, BATCH_SIZE)) {
    const batch = writeBatch(db);
    for (const message of some) batch.delete(message.ref);
    await batch.commit();
  }
  await deleteDoc(doc(sessionsOf(uid), session));
}
