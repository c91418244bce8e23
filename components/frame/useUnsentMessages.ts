import { useEffect } from 'react';
import { subscribeConnection } from '@/services/backend/connection';
import { pendingMessages } from '@/services/messaging/pendingMessages';

async function sendWhatWaits() {
  if (pendingMessages().length === 0) return;
  const { flushPendingMessages } = await import('@/services/messaging/flushPendingMessages');
  await flushPendingMessages();
}
// What cannot be sent now waits for the next connection.
const tryToSend = () => void sendWhatWaits().catch(() => {});

/** What was written without a connection leaves as soon as there is one, whatever screen is open. */
export function useUnsentMessages(uid: string | undefined) {
  useEffect(() => {
    if (!uid) return;
    tryToSend();
    return subscribeConnection((isConnected) => isConnected && tryToSend());
  }, [uid]);
}
