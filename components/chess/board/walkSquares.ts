import type { FocusEvent, KeyboardEvent } from 'react';

const STEPS: Record<string, [across: number, down: number]> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};

const squaresIn = (board: HTMLElement) => [...board.querySelectorAll('button')];

/** The board is one Tab stop: arrow keys lead from square to square, and Tab comes back to the last one. */
export const walkSquares = {
  onFocus({ target, currentTarget }: FocusEvent<HTMLElement>) {
    for (const square of squaresIn(currentTarget)) square.tabIndex = square === target ? 0 : -1;
  },
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const step = STEPS[event.key];
    if (!step) return;
    event.preventDefault();
    const squares = squaresIn(event.currentTarget);
    const at = squares.indexOf(event.target as HTMLButtonElement);
    const [column, row] = [(at % 8) + step[0], Math.floor(at / 8) + step[1]];
    if (column >= 0 && column < 8) squares[8 * row + column]?.focus();
  },
};
