import { HttpsError } from 'firebase-functions/https';
import { invalid, isPathSegment } from '../../shared/input';

/** Where an answer is followed, and the message document that keeps it. */
export interface Place {
  stream: string;
  message: string;
}

/** Only in the caller's own chats; undefined for a caller who waits for the result. */
export function readPlace(streamId: unknown, callerUid: string): Place | undefined {
  if (!streamId) return undefined;
  const { userId, sessionId, messageId } = streamId as Record<string, unknown>;
  if (![userId, sessionId, messageId].every(isPathSegment)) throw invalid('Sohbet bulunamadı.');
  if (userId !== callerUid) throw new HttpsError('permission-denied', 'Bu sohbet size ait değil.');
  return {
    stream: `chat_streams/${userId}/${sessionId}/${messageId}`,
    message: `users/${userId}/chat_sessions/${sessionId}/messages/${messageId}`,
  };
}
