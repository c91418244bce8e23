import { onDisconnect, onValue, ref, remove, serverTimestamp, set } from 'firebase/database';
import { rtdb } from '@/services/backend/rtdb';
import { quietly } from '@/utils/quietly';
import { asName } from '@/utils/text/asName';

/** `spectators/{gameId}/{uid}` in the Realtime Database: somebody who has the game open. */
export type SpectatorEntry = {
  uid: string;
  name: string;
  photoURL: string | null;
  isPlayer: boolean;
  joinedAt: number;
};
export type Spectator = Omit<SpectatorEntry, 'joinedAt'>;

export const spectatorPath = (gameId: string, uid: string) => `spectators/${gameId}/${uid}`;

/** Shows somebody among those who have a game open until the returned function is called or the connection drops. */
export function joinAsSpectator(gameId: string, { uid, name, photoURL, isPlayer }: Spectator): () => void {
  const own = ref(rtdb, spectatorPath(gameId, uid));
  const stop = onValue(ref(rtdb, '.info/connected'), (connected) => {
    if (connected.val() !== true) return;
    // The server takes them in this order, so no entry outlives its connection.
    onDisconnect(own).remove().catch(quietly);
    set(own, {
      ...{ uid, name: asName(name) || 'Denizci', photoURL: photoURL || null, isPlayer },
      joinedAt: serverTimestamp(),
    }).catch(quietly);
  });
  return () => {
    stop();
    onDisconnect(own).cancel().catch(quietly);
    remove(own).catch(quietly);
  };
}

export const subscribeSpectators = (gameId: string, listener: (entries: SpectatorEntry[]) => void) =>
  onValue(
    ref(rtdb, `spectators/${gameId}`),
    (snapshot) => {
      const entries: Record<string, SpectatorEntry> = snapshot.val() ?? {};
      const known = Object.values(entries).filter(({ uid }) => uid);
      listener(known.map((entry) => ({ ...entry, name: asName(entry.name) || 'Denizci' })));
    },
    () => listener([]),
  );

export const countWatchers = (entries: readonly SpectatorEntry[]) =>
  entries.filter(({ isPlayer }) => !isPlayer).length;
