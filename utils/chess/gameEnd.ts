import {
  type BoardEnd,
  type Colour,
  type GameResult,
  otherColour,
  type PlayedPosition,
  replayGame,
  winFor,
} from './chessRules';
import { turnEndsAt } from './turnClock';

export type ResultReason =
  | BoardEnd
  | 'timeout'
  | 'resignation'
  | 'draw_agreement'
  /** Closed by the backend: a game of a tournament that was not played in time. */
  | 'abandoned';

/** The fields of a game that is over, but for its time. */
export const endedGame = (players: readonly string[], result: GameResult, resultReason: ResultReason) => ({
  status: 'finished' as const,
  result,
  resultReason,
  winnerUid: result === '1/2-1/2' ? null : players[result === '1-0' ? 0 : 1]!,
  drawOffer: null,
});

type Stored = Omit<PlayedPosition, 'end'> & {
  status: string;
  result: GameResult | null;
  resultReason: ResultReason | null;
};

const ON_THE_BOARD = new Set<ResultReason>([
  'checkmate',
  'stalemate',
  'insufficient_material',
  'threefold',
  'fifty_move',
]);

/**
 * What a game would be had its players kept to the rules; null when it is just that. `resultStands`: it ended off the board,
 * and only the position was noted wrongly.
 */
export function correctedGame(game: Stored): (PlayedPosition & { resultStands: boolean }) | null {
  const played = replayGame(game.moves);
  const { end } = played;
  const isSamePosition = (['fen', 'moveCount', 'turn', 'lastMoveSan'] as const).every(
    (field) => played[field] === game[field],
  );
  const endedElsewhere = game.resultReason !== null && !ON_THE_BOARD.has(game.resultReason);
  const isSameEnd = end
    ? game.result === end.result && game.resultReason === end.resultReason
    : endedElsewhere || game.resultReason === null;
  if (isSamePosition && isSameEnd) return null;
  return { ...played, resultStands: !end && endedElsewhere && played.moveCount === game.moves.length };
}

type Open = { turn: Colour; moveCount: number } & Parameters<typeof turnEndsAt>[0];

/** Both sides have moved: only such a game says something about the players. */
export const isPlayed = ({ moveCount }: { moveCount: number }) => moveCount > 1;

/** How the backend ends a game that its players leave open; null while it may go on. */
export function closeGame(
  game: Open,
  isRoundOver: boolean,
  now: number,
): { result: GameResult; resultReason: ResultReason } | null {
  const loss = winFor(otherColour(game.turn));
  const turnEnd = turnEndsAt(game);
  if (turnEnd !== null && turnEnd <= now) return { result: loss, resultReason: 'timeout' };
  if (!isRoundOver) return null;
  return { result: isPlayed(game) ? '1/2-1/2' : loss, resultReason: 'abandoned' };
}
