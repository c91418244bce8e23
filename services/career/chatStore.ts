import {
  type DocumentReference,
  doc,
  getDocFromServer,
  limitToLast,
  onSnapshot,
  orderBy,
  query,
  serverTimestamp,
  setDoc,
  updateDoc,
  writeBatch,
} from 'firebase/firestore';
import { isStillStreamingOnServer } from '@/services/assistants/answerRules';
import { messagesOf, sessionsOf } from '@/services/assistants/chatSessions';
import type { AnswerPlace } from '@/services/assistants/followAnswer';
import { db } from '@/services/backend/db';
import { promptly } from '@/services/backend/promptly';
import { transact } from '@/services/backend/transact';
import { meterQuery } from '@/services/meters/readMeter';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { beginningOf } from '@/utils/text/beginningOf';
import type { AiChatMessage, AiChatSession } from './aiChat';
import { wordsOfQuestion } from './attachments';

const MOST_MESSAGES = 500;
const LONGEST_TITLE = 35;

const messageAt = ({ uid, conversation, messageId }: AnswerPlace) =>
  doc(messagesOf(uid, conversation), messageId);

const isThere = async (message: DocumentReference) => (await getDocFromServer(message)).exists();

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
    { includeMetadataChanges: true }, // or nobody would say that the backend has none either
    (snapshot) => {
      if (snapshot.empty && snapshot.metadata.fromCache) return;
      meterQuery('Career · messages', snapshot.docs, 'listen');
      for (const { doc: changed } of snapshot.docChanges())
        known.set(changed.id, { ...changed.data(), id: changed.id } as AiChatMessage);
      show(snapshot.docs.map(({ id }) => known.get(id)!));
    },
    fail,
  );
}

function titleOf(question: string): string {
  const words = wordsOfQuestion(question);
  return words.length > LONGEST_TITLE ? `${beginningOf(words, LONGEST_TITLE)}...` : words;
}

type Question = Pick<AiChatMessage, 'images' | 'files'> & {
  uid: string;
  session: string;
  text: string;
  /** The conversation begins with it. */
  isNew: boolean;
  /** Nothing has been asked in it before. */
  isFirst: boolean;
};

export async function storeQuestion({
  uid,
  session,
  text,
  isNew,
  isFirst,
  images,
  files,
}: Question): Promise<void> {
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
  const question = {
    ...{ text, sender: 'user', createdAt: now },
    ...(images?.length && { images }),
    ...(files?.length && { files }),
  } satisfies NewDocument<AiChatMessage>;
  const message = doc(messagesOf(uid, session));
  batch.set(message, question);
  await promptly(batch.commit(), () => isThere(message));
}

/** The message that the server fills. Only after the question is stored, or the two could change places. */
export async function storePlaceholder(uid: string, session: string, startedAt: number): Promise<string> {
  const place = doc(messagesOf(uid, session));
  const stored = setDoc(place, {
    text: '',
    sender: 'ai',
    createdAt: serverTimestamp(),
    isStreaming: true,
    requestStartTimeMs: startedAt,
  } satisfies NewDocument<AiChatMessage>);
  await promptly(stored, () => isThere(place));
  return place.id;
}

/** Ends an answer in the server's place. What the server has ended stays as it is. */
export const endAnswer = (
  place: AnswerPlace,
  change: Pick<AiChatMessage, 'text' | 'reasoningContent' | 'isError' | 'isTimeout'>,
): Promise<void> =>
  transact(async (transaction) => {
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
