/*
 * Checks what a press means with and without a piece taken up, and how a move is noted before it
 * is sent. White is to move in each position. The two castling positions differ in nothing but the
 * castling rights, so these alone decide what a press on the rook does.
 */
import { expect, test } from 'vitest';
import { loadPosition } from './chessRules';
import { pressSquare, previewMove } from './pressSquare';

const CASTLING = 'r3k2r/8/8/8/8/8/P7/R3K2R w KQkq - 0 1';
const NO_CASTLING = 'r3k2r/8/8/8/8/8/P7/R3K2R w - - 0 1';
const PROMOTING = '7k/P7/8/8/8/8/8/K7 w - - 0 1';

// A press on h1 still yields g1, because a move names the king's square. Without the right to
// castle no move fits, and h1 is simply another own piece to take up.
test.each([
  ['an own piece is taken up', CASTLING, null, 'a2', { does: 'select', square: 'a2' }],
  ['and laid down again', CASTLING, 'a2', 'a2', { does: 'select', square: null }],
  ['it goes where it may', CASTLING, 'a2', 'a4', { does: 'move', from: 'a2', to: 'a4' }],
  ['elsewhere it is laid down', CASTLING, 'a2', 'a5', { does: 'select', square: null }],
  ['nobody takes up a foreign piece', CASTLING, null, 'a8', { does: 'select', square: null }],
  ['the king castles by its square', CASTLING, 'e1', 'g1', { does: 'move', from: 'e1', to: 'g1' }],
  ['or by the rook', CASTLING, 'e1', 'h1', { does: 'move', from: 'e1', to: 'g1' }],
  ['to the other side too', CASTLING, 'e1', 'a1', { does: 'move', from: 'e1', to: 'c1' }],
  ['when it may not castle, the rook is taken up', NO_CASTLING, 'e1', 'h1', { does: 'select', square: 'h1' }],
  [
    'a pawn on the last rank needs a choice',
    PROMOTING,
    'a7',
    'a8',
    { does: 'promote', from: 'a7', to: 'a8' },
  ],
])('%s', (_, fen, selected, square, expected) => {
  expect(pressSquare(loadPosition(fen)!, 'w', selected, square)).toEqual(expected);
});

test('a preview shows the move as it will be written', () => {
  expect(previewMove(CASTLING, 'e1', 'g1')).toMatchObject({ san: 'O-O', uci: 'e1g1' });
  // The chosen piece is a small letter in `uci` and a capital in the written move.
  expect(previewMove(PROMOTING, 'a7', 'a8', 'n')).toMatchObject({ san: 'a8=N', uci: 'a7a8n' });
  expect(previewMove(CASTLING, 'e1', 'e5')).toBeNull();
});
