import { collection, deleteDoc, doc, getDocs, orderBy, query, writeBatch } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import { watchPages } from '@/services/backend/watchPages';
import type { AiChatSession } from '@/services/career/aiChat';
import { chunkArray } from '@/utils/chunkArray';

/** So many documents one batch may change. */
const BATCH_SIZE = 500;

/** `users/{uid}/chat_sessions`: an account's conversations with its assistant. */
export const sessionsOf = (uid: string) => collection(db, 'users', uid, 'chat_sessions');
export const messagesOf = (uid: string, session: string) => collection(sessionsOf(uid), session, 'messages');
export const newSessionId = (uid: string) => doc(sessionsOf(uid)).id;

/** Newest first, in pages. */
export const watchSessions: Watch<LiveItems<AiChatSession>> = (uid, ...answers) =>
  watchPages('Career · chat_sessions', query(sessionsOf(uid), orderBy('lastUpdatedAt', 'desc')), ...answers);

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
