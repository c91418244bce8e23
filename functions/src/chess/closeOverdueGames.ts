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
 * Ends the games of these tempos, in hours for each move, whose time has run out with nobody there to claim the win.
 * Reads no game that may go on.
 */
export async function closeOverdueGames(tempos: Iterable<number>): Promise<void> {
  const active = db.collection('games').where('status', '==', 'active');
  const overdue = await Promise.all(
    Array.from(tempos, (hours) =>
      active
        .where('moveTimeLimitHours', '==', hours)
        .where('lastMoveAt', '<=', Timestamp.fromMillis(Date.now() - CLAIM_GRACE - hours * HOUR))
        .get(),
    ),
  );
  await Promise.all(overdue.flatMap(({ docs }) => docs.map(({ ref }) => closeOpenGame(ref, false))));
}
