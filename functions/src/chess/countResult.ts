import { FieldValue, type Transaction } from 'firebase-admin/firestore';
import type { ChessGame } from '@/services/chess/chessGame';
import type { ChessProfile } from '@/services/chess/chessProfile';
import type { DocumentChange } from '@/services/storedDocument';
import { CHESS_DEFAULT_RATING } from '@/utils/chess/chessConstants';
import { ratingChange, whitePoints } from '@/utils/chess/eloRating';
import { isPlayed } from '@/utils/chess/gameEnd';
import { NOBODY } from '@/utils/nobody';
import { changeProfile, readProfiles } from './changeProfile';

/** Puts a result into both profiles. Ratings are those of the profiles: the cards in the game are as old as it is. */
export async function countResult(transaction: Transaction, game: ChessGame): Promise<void> {
  const players = [game.white, game.black];
  const profiles = await readProfiles(
    transaction,
    players.map(({ uid }) => uid),
  );
  const [white, black] = profiles.map(({ stored }) => stored.get('rating') ?? CHESS_DEFAULT_RATING);
  const isRated = isPlayed(game) && players.every(({ uid }) => uid !== NOBODY.uid);
  const gained = isRated ? ratingChange(white, black, game.result!) : 0;
  const points = whitePoints(game.result!);
  const outcomes = [
    { rating: white + gained, ...outcomeOf(points) },
    { rating: black - gained, ...outcomeOf(1 - points) },
  ];
  for (const [side, profile] of profiles.entries()) changeProfile(transaction, profile, outcomes[side]!);
}

function outcomeOf(points: number): DocumentChange<ChessProfile> {
  const one = FieldValue.increment(1);
  const counter = points === 1 ? 'wins' : points === 0 ? 'losses' : 'draws';
  return { gamesPlayed: one, [counter]: one };
}
