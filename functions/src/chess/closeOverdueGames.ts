import { type DocumentReference, FieldValue, Timestamp } from 'firebase-admin/firestore';
import type { ChessGame } from '@/services/chess/chessGame';
import type { DocumentChange } from '@/services/storedDocument';
import { closeGame, endedGame } from '@/utils/chess/gameEnd';
import { CLAIM_GRACE } from '@/utils/chess/turnClock';
import { db } from '../shared/backend';

const HOUR = 3_600_000;

/** Ends a game that its players leave open, if it is time to. */
export const closeOpenGame = (ref: DocumentReference, isRoundOver: boolean) =>
  db.runTransaction(async (transaction) => {
    const game = (await transaction.get(ref)).data() as ChessGame;
    const end = game.status === 'active' && closeGame(game, isRoundOver, Date.now() - CLAIM_GRACE);
    if (!end) return;
    const now = FieldValue.serverTimestamp();
    transaction.update(ref, {
      ...endedGame(game.players, end.result, end.resultReason),
      ...{ finishedAt: now, updatedAt: now },
    } satisfies DocumentChange<ChessGame>);
  });

/**
 * Ends the games whose time has run out with nobody there to claim the win. Of those that may go on it reads one for each
 * time per move that is being played.
 */
export async function closeOverdueGames(): Promise<void> {
  const active = db.collection('games').where('status', '==', 'active');
  const slowerThan = async (hours: number) => {
    const slower = active.where('moveTimeLimitHours', '>', hours);
    const { docs } = await slower.orderBy('moveTimeLimitHours').orderBy('lastMoveAt').limit(1).get();
    return (docs[0]?.data() as ChessGame | undefined)?.moveTimeLimitHours;
  };
  const overdue: DocumentReference[] = [];
  for (let hours = await slowerThan(0); hours; hours = await slowerThan(hours)) {
    const latest = Timestamp.fromMillis(Date.now() - CLAIM_GRACE - hours * HOUR);
    const { docs } = await active
      .where('moveTimeLimitHours', '==', hours)
      .where('lastMoveAt', '<=', latest)
      .get();
    overdue.push(...docs.map(({ ref }) => ref));
  }
  await Promise.all(overdue.map((ref) => closeOpenGame(ref, false)));
}
