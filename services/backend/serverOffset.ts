import { goOffline, goOnline, onValue, ref } from 'firebase/database';
import { rtdb } from './rtdb';

/** Tells by how many milliseconds the server's clock is ahead of the device's, at each connection that finds another difference. */
export const followServerOffset = (tell: (offset: number) => void) =>
  onValue(ref(rtdb, '.info/serverTimeOffset'), (snapshot) => tell(Number(snapshot.val())));

/** A new connection compares the clocks anew. */
export function reconnect() {
  goOffline(rtdb);
  goOnline(rtdb);
}
