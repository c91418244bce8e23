import { useEffect } from 'react';
import { subscribeConnection } from '@/services/backend/connection';
import { afterFirstData } from '@/utils/afterFirstData';
import { quietly } from '@/utils/quietly';

// What cannot be sent now waits for the next connection.
const tryToSend = () =>
  void import('@/services/messaging/sendWhatWaits').then((queue) => queue.sendWhatWaits()).catch(quietly);

/** What was written without a connection leaves as soon as there is one, whatever screen is open. */
export function useUnsentMessages(uid: string | undefined) {
  useEffect(() => {
    if (!uid) return;
    const cancel = afterFirstData(tryToSend);
    const unsubscribe = subscribeConnection((isConnected) => isConnected && tryToSend());
    return () => {
      cancel();
      unsubscribe();
    };
  }, [uid]);
}
