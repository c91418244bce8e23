/*
 * Plays short games in the notation "e2e4" and compares their ends, their written moves and the
 * squares a piece may reach. Games from the opening run through `after`, while positions from deep
 * in a game are loaded from a FEN with an empty move list. The moves found for each piece are
 * measured against the library's own full move list.
 */
import { SQUARES } from 'chess.js';
import { expect, test } from 'vitest';
import { CHESS_START_FEN } from './chessConstants';
import {
  checkedKing,
  loadPosition,
  movesFrom,
  movesToSan,
  type PlayedPosition,
  playMove,
  replayGame,
  targetsOf,
} from './chessRules';

const start: PlayedPosition = {
  ...{ fen: CHESS_START_FEN, moves: [], moveCount: 0, turn: 'w', lastMoveSan: null, end: null },
};
/**
 * Feeds each position into the next move. A list that goes on after the game is over fails at the
 * first surplus move and names it.
 */
const after = (moves: string, from = start) =>
  moves.split(' ').reduce((game, uci) => {
    expect(game.end, `before ${uci}`).toBeNull();
    return playMove(game, uci)!;
  }, from);

/**
 * Four half-moves that restore the opening position. Played twice, they show it after 0, 4 and 8
 * half-moves, which makes three times.
 */
const KNIGHTS_OUT_AND_BACK = 'g1f3 g8f6 f3g1 f6g8';
const SHORTEST_STALEMATE =
  'e2e3 a7a5 d1h5 a8a6 h5a5 h7h5 h2h4 a6h6 a5c7 f7f6 c7d7 e8f7 d7b7 d8d3 b7b8 d3h7 b8c8 f7g6 c8e6';

test.each([
  ['white mates', 'e2e4 e7e5 f1c4 b8c6 d1h5 g8f6 h5f7', '1-0', 'checkmate'],
  ['black mates', 'f2f3 e7e5 g2g4 d8h4', '0-1', 'checkmate'],
  ['nobody can move', SHORTEST_STALEMATE, '1/2-1/2', 'stalemate'],
  [
    'the position comes a third time',
    `${KNIGHTS_OUT_AND_BACK} ${KNIGHTS_OUT_AND_BACK}`,
    '1/2-1/2',
    'threefold',
  ],
])('%s', (_, moves, result, resultReason) => {
  const game = after(moves);
  expect(game.end).toEqual({ result, resultReason });
  // The move list alone must lead to the same position and end as playing move by move.
  expect(replayGame(game.moves)).toEqual(game);
});

// The empty move list does not lead to these positions, so the board comes from the FEN. In the
// first the clock goes from 99 to 100 half-moves; in the second the king takes the last rook.
test.each([
  ['a hundred moves without a pawn', '7k/8/8/8/8/8/r7/K5R1 b - - 99 90', 'a2b2', 'fifty_move'],
  ['two kings are left', '7k/8/8/8/8/8/r7/K7 w - - 0 90', 'a1a2', 'insufficient_material'],
])('%s', (_, fen, uci, resultReason) => {
  expect(playMove({ fen, moves: [] }, uci)?.end).toEqual({ result: '1/2-1/2', resultReason });
});

test('what the rules forbid is no move', () => {
  for (const uci of ['e2e5', 'e7e5', 'e4e5', 'a1a1', '', 'hello'])
    expect(playMove(start, uci), uci).toBeNull();
  // On the last rank the fifth letter is required: without it the move is refused, and no queen is
  // assumed.
  const pawn = { fen: '8/4P3/8/8/8/8/k7/7K w - - 0 1', moves: [] };
  expect(playMove(pawn, 'e7e8')).toBeNull();
  expect(playMove(pawn, 'e7e8n')?.lastMoveSan).toBe('e8=N');
});

test('a move list is good up to its first impossible move', () => {
  expect(movesToSan(['e2e4', 'e7e5', 'e4e5'])).toEqual(['e4', 'e5']);
  expect(movesToSan(['e2e4q'])).toEqual([]);
  expect(replayGame(['e2e4', 'e7e5', 'e4e5', 'a7a6'])).toEqual(after('e2e4 e7e5'));
});

test('a king castles by its own square or by the rook', () => {
  const board = loadPosition('r3k2r/8/8/8/8/8/8/R3K2R w KQkq - 0 1')!;
  expect(targetsOf(board, 'e1')).toEqual(expect.arrayContaining(['g1', 'h1', 'c1', 'a1']));
  // The rook on f8 covers f1, which the king would have to cross, so the rook on h1 is no target
  // either.
  const attacked = loadPosition('r3kr2/8/8/8/8/8/8/R3K2R w KQ - 0 1')!;
  expect(targetsOf(attacked, 'e1')).not.toContain('h1');
  expect(loadPosition('no position')).toBeNull();
});

/** The rules of the library in its own words, for every piece of a position. */
test.each(['r3k2r/1P4P1/8/3pP3/8/N3N3/8/R3K2R w KQkq d6 0 1', '3r3k/2P1P3/8/8/4K3/8/8/3Q3Q w - - 0 1'])(
  'each piece finds the moves that the rules give it: %s',
  (fen) => {
    const board = loadPosition(fen)!;
    // Goes over empty and foreign squares too, which must add nothing. A promotion counts once for
    // each piece to choose from, so "b7b8!" stands four times in both lists.
    const found = SQUARES.flatMap((from) =>
      movesFrom(board, from).map(({ to, isPromotion }) => `${from}${to}${isPromotion ? '!' : ''}`),
    );
    const legal = board.moves({ verbose: true });
    expect(found.sort()).toEqual(
      legal.map((move) => `${move.from}${move.to}${move.isPromotion() ? '!' : ''}`).sort(),
    );
  },
);

test('the king in check is that of the side to move', () => {
  expect(checkedKing(loadPosition('4k3/8/8/8/8/8/4R3/4K3 b - - 0 1')!)).toBe('e8');
  expect(checkedKing(loadPosition(CHESS_START_FEN)!)).toBeNull();
});
