import { onDisconnect, onValue, ref, serverTimestamp, set } from 'firebase/database';
import { rtdb } from '@/services/backend/rtdb';
import { askServerTime } from '@/services/backend/serverTime';
import { quietly } from '@/utils/quietly';

export const presencePath = (uid: string) => `presence/${uid}`;
const stamp = (online: boolean) => ({ online, lastSeen: serverTimestamp() });

/** Shows the user as online until the returned function is called or the connection drops. */
export function setupPresence(uid: string): () => void {
  void askServerTime(); // the new connection tells it for nothing, and so it is known before a clock shows
  const own = ref(rtdb, presencePath(uid));
  const stop = onValue(ref(rtdb, '.info/connected'), (connected) => {
    if (connected.val() !== true) return;
    // First what the server does when this page vanishes: a page that closes in between stays offline.
    onDisconnect(own)
      .set(stamp(false))
      .then(() => set(own, stamp(true)))
      .catch(quietly);
  });
  return () => {
    stop();
    set(own, stamp(false)).catch(quietly); // a signed-out user may write no more
    onDisconnect(own).cancel().catch(quietly); // else the closing of this page would count as a later visit
  };
}

export const subscribeToPresence = (uid: string, listener: (online: boolean, lastSeen: number) => void) =>
  onValue(ref(rtdb, presencePath(uid)), (snapshot) => {
    const { online = false, lastSeen = 0 } = snapshot.val() ?? {};
    listener(online, lastSeen);
  });
