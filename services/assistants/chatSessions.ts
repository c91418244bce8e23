import {
  collection,
  deleteDoc,
  doc,
  getDocs,
  limit,
  onSnapshot,
  orderBy,
  query,
  writeBatch,
} from 'firebase/firestore';
import { chunkArray } from '@/services/backend/chunkArray';
import { db } from '@/services/backend/db';
import type { AiChatSession } from '@/services/career/aiChat';
import { meterQuery } from '@/services/meters/readMeter';

const MOST_SESSIONS = 15;
/** So many documents one batch may change. */
const BATCH_SIZE = 500;

/** `users/{uid}/chat_sessions`: an account's conversations with its assistant. */
export const sessionsOf = (uid: string) => collection(db, 'users', uid, 'chat_sessions');
export const messagesOf = (uid: string, session: string) => collection(sessionsOf(uid), session, 'messages');
export const newSessionId = (uid: string) => doc(sessionsOf(uid)).id;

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
