/*
 * Compares the board with a full set. In the last case two pawns are missing, but the second queen
 * accounts for one, so a single P is lost.
 */
import { expect, test } from 'vitest';
import { CHESS_START_FEN } from './chessConstants';
import { lostPieces } from './lostPieces';

test.each([
  ['at the start nothing is lost', CHESS_START_FEN, '', ''],
  ['the most valuable come first', 'r1b1k3/pp6/8/8/8/8/PPPPPPP1/RNBQKBNR w KQ - 0 20', 'P', 'QRBNNPPPPPP'],
  ['a promoted pawn is not lost', 'k7/8/8/8/8/8/PPPPPP2/RNBQKQNR w KQ - 0 40', 'BP', 'QRRBBNNPPPPPPPP'],
])('%s', (_, fen, white, black) => {
  expect([lostPieces(fen, 'w'), lostPieces(fen, 'b')]).toEqual([white, black]);
});
