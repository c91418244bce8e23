import { FieldValue } from 'firebase-admin/firestore';
import { onDocumentUpdated } from 'firebase-functions/firestore';
import type { ChessGame } from '@/services/chess/chessGame';
import type { DocumentChange } from '@/services/storedDocument';
import { correctedGame, endedGame } from '@/utils/chess/gameEnd';
import { db, following } from '../shared/backend';
import { withId } from '../shared/documentsOf';
import { countResult } from './countResult';
import { advanceTournament } from './tournaments/advanceTournament';

const now = () => FieldValue.serverTimestamp();

/** Only one challenge at a time is open between two people: the next one brings its own notice. */
const forgetChallenge = (id: string, { players, createdBy }: ChessGame) =>
  Promise.all(
    players
      .filter((uid) => uid !== createdBy)
      .map((uid) => db.doc(`users/${uid}/notifications/chess_challenge-${id}`).delete()),
  );

const REOPENED = {
  status: 'active',
  result: null,
  resultReason: null,
  winnerUid: null,
  finishedAt: null,
} as const;

/**
 * Players write their moves themselves, and access rules know no chess. So every move is looked at here, and what the rules
 * of the game forbid is taken back before it can count.
 */
export const keepGame = onDocumentUpdated(following('games/{id}'), async ({ params: { id }, data }) => {
  const [before, after] = [data?.before.data(), data?.after.data()] as (ChessGame | undefined)[];
  if (!before || !after || after.countedAt) return;
  if (before.status === 'pending' && after.status === 'cancelled') await forgetChallenge(id, after);
  const isOtherChange = before.moveCount === after.moveCount && before.status === after.status;
  if (isOtherChange && after.status !== 'finished') return;
  const counted = await settleGame(id, before);
  if (counted?.tournamentId) await advanceTournament(counted.tournamentId);
});

/** Checks a game as it stands now, and counts its result once. Returns the game when it is over and counted. */
function settleGame(id: string, before: ChessGame): Promise<ChessGame | null> {
  const ref = db.doc(`games/${id}`);
  return db.runTransaction(async (transaction) => {
    const stored = await transaction.get(ref);
    const game = withId<ChessGame>(stored);
    if (!stored.exists || (game.status !== 'active' && game.status !== 'finished')) return null;
    if (game.countedAt) return game;

    const corrected = correctedGame(game);
    if (corrected) {
      const { end, resultStands, ...position } = corrected;
      transaction.update(ref, {
        ...position,
        ...(end && { ...endedGame(game.players, end.result, end.resultReason), finishedAt: now() }),
        ...(!end && !resultStands && REOPENED),
        // Who tries the impossible gains no time by it.
        ...(position.moveCount < game.moveCount && {
          lastMoveAt: before.lastMoveAt,
          moveDeadline: before.moveDeadline,
        }),
        updatedAt: now(),
      } satisfies DocumentChange<ChessGame>);
      return null;
    }
    if (game.status === 'active') return null;

    await countResult(transaction, game);
    transaction.update(ref, { countedAt: now() } satisfies DocumentChange<ChessGame>);
    return game;
  });
}
