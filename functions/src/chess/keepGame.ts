import { FieldValue } from 'firebase-admin/firestore';
import { onDocumentUpdated } from 'firebase-functions/firestore';
import type { ChessGame } from '@/services/chess/chessGame';
import type { ChessProfile } from '@/services/chess/chessProfile';
import type { DocumentChange } from '@/services/storedDocument';
import { CHESS_DEFAULT_RATING } from '@/utils/chess/chessConstants';
import type { GameResult } from '@/utils/chess/chessRules';
import { ratingChange, whitePoints } from '@/utils/chess/eloRating';
import { correctedGame, endedGame, isPlayed } from '@/utils/chess/gameEnd';
import { NOBODY } from '../account/deletion/nobody';
import { DATABASE, db, REGION } from '../shared/backend';
import { withId } from '../shared/documentsOf';
import { changeProfile } from './changeProfile';
import { advanceTournament } from './tournaments/advanceTournament';

const now = () => FieldValue.serverTimestamp();

/**
 * Players write their moves themselves, and access rules know no chess. So every move is looked at here, and what the rules
 * of the game forbid is taken back before it can count.
 */
export const keepGame = onDocumentUpdated(
  { document: 'games/{id}', database: DATABASE, region: REGION },
  async ({ params: { id }, data }) => {
    const [before, after] = [data?.before.data(), data?.after.data()] as (ChessGame | undefined)[];
    if (!before || !after || after.countedAt) return;
    if (before.moveCount === after.moveCount && before.status === after.status) return;
    const counted = await settleGame(id, before);
    if (counted?.tournamentId) await advanceTournament(counted.tournamentId);
  },
);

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
      const { end, ...position } = corrected;
      transaction.update(ref, {
        ...position,
        ...(end
          ? { ...endedGame(game.players, end.result, end.resultReason), finishedAt: now() }
          : { status: 'active', result: null, resultReason: null, winnerUid: null, finishedAt: null }),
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

    const sides = [game.white, game.black];
    const profiles = await transaction.getAll(...sides.map(({ uid }) => db.doc(`chessProfiles/${uid}`)));
    const ratings = profiles.map((profile) => (profile.get('rating') as number) ?? CHESS_DEFAULT_RATING);
    const isRated = isPlayed(game) && sides.every(({ uid }) => uid !== NOBODY.uid);
    const gained = isRated ? ratingChange(ratings[0]!, ratings[1]!, game.result!) : 0;
    for (const [side, player] of sides.entries())
      if (player.uid !== NOBODY.uid)
        changeProfile(transaction, profiles[side]!, player, {
          ...outcomeFor(side, game.result!),
          rating: ratings[side]! + (side ? -gained : gained),
        });
    transaction.update(ref, { countedAt: now() } satisfies DocumentChange<ChessGame>);
    return game;
  });
}

function outcomeFor(side: number, result: GameResult): DocumentChange<ChessProfile> {
  const points = side ? 1 - whitePoints(result) : whitePoints(result);
  const one = FieldValue.increment(1);
  return {
    gamesPlayed: one,
    ...(points === 1 ? { wins: one } : points === 0 ? { losses: one } : { draws: one }),
  };
}
