import { onDisconnect, onValue, ref, remove, set } from 'firebase/database';
import { rtdb } from '@/services/backend/rtdb';
import { quietly } from '@/utils/quietly';

/**
 * `chessMoves/{gameId}/{uid}` in the Realtime Database: the move that a player is just writing into the game. It is on the
 * other boards sooner than the game itself, and says nothing that counts.
 */
export type AnnouncedMove = {
  uci: string;
  /** Of the game with this move. */
  moveCount: number;
};
/** By player. */
export type AnnouncedMoves = Readonly<Record<string, AnnouncedMove>>;

const movesOf = (gameId: string) => ref(rtdb, `chessMoves/${gameId}`);
const moveOf = (gameId: string, uid: string) => ref(rtdb, `chessMoves/${gameId}/${uid}`);

export function announceMove(gameId: string, uid: string, move: AnnouncedMove) {
  onDisconnect(moveOf(gameId, uid)).remove().catch(quietly);
  set(moveOf(gameId, uid), move).catch(quietly);
}

/** The move does not stand. */
export const withdrawMove = (gameId: string, uid: string) => remove(moveOf(gameId, uid)).catch(quietly);

/** Also tells of the own move, at once. */
export const subscribeAnnouncedMoves = (gameId: string, listener: (moves: AnnouncedMoves) => void) =>
  onValue(
    movesOf(gameId),
    (snapshot) => listener(snapshot.val() ?? {}),
    () => listener({}),
  );
