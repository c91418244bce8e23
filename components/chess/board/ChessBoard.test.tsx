/*
 * Renders the whole board and checks the order of squares and edge labels from both sides, then
 * how highlights and the disabled state behave. Squares are found by role and name, so the tests
 * rest on the accessible labels too.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { CHESS_START_FEN } from '@/utils/chess/chessConstants';
import { ChessBoard } from './ChessBoard';

const textOf = (square: HTMLElement) => square.textContent;

test.each([
  ['w', ['a8', 'h1'], ['8', '7', '6', '5', '4', '3', '2', '1a'], 'abcdefgh'],
  ['b', ['h1', 'a8'], ['1', '2', '3', '4', '5', '6', '7', '8h'], 'hgfedcba'],
] as const)('seen by %s, the board begins and ends at %j', (orientation, ends, ranks, files) => {
  render(<ChessBoard fen={CHESS_START_FEN} orientation={orientation} />);
  const squares = screen.getAllByRole('button');
  expect([squares[0]!, squares[63]!].map((square) => square.dataset.square)).toEqual(ends);
  // Each eighth square from the first lies in the left column and shows its rank. The last of them
  // is also in the bottom row, so its text is rank and file together, as in "1a".
  expect(squares.filter((_, at) => at % 8 === 0).map(textOf)).toEqual(ranks);
  expect(
    squares
      .slice(-8)
      .map((square) => textOf(square)!.at(-1))
      .join(''),
  ).toBe(files);
  // The corner at the top left is light from either side.
  expect(squares[0]!.style.backgroundColor).toBe('rgb(240, 217, 181)');
  expect(screen.getByRole('button', { name: 'e1, beyaz şah' })).toBeTruthy();
});

test('highlights lie over each other, and a disabled board shows them but answers no press', () => {
  const onSquarePress = vi.fn();
  const board = (disabled: boolean) => (
    <ChessBoard
      fen={CHESS_START_FEN}
      orientation="w"
      lastMove={{ from: 'e2', to: 'e4' }}
      selectedSquare="e2"
      legalTargets={['e3', 'h1']}
      disabled={disabled}
      onSquarePress={onSquarePress}
    />
  );
  const { rerender } = render(board(false));
  const e2 = screen.getByRole('button', { name: /^e2/ });
  // e2 is both selected and the start of the last move; the selection must be listed first to lie
  // on top.
  expect(e2.style.backgroundImage).toMatch(/20, 85, 30.*155, 199, 0/);
  fireEvent.click(e2);
  rerender(board(true));
  fireEvent.click(e2);
  // Two clicks but one call: the second came after the board was disabled.
  expect(onSquarePress.mock.calls).toEqual([['e2']]);
  expect(e2.style.backgroundImage).not.toBe('');
});
