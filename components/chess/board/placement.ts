import type { Colour } from '@/utils/chess/chessRules';
import type { PieceCode } from './pieces';

export type Squares = { from: string; to: string };

const FILES = 'abcdefgh';

/** Square name to piece. Reads the placement only, as it stands: a sign that is no piece takes a square and shows nothing. */
export function placementOf(fen: string): Map<string, PieceCode> {
  const pieces = new Map<string, PieceCode>();
  for (const [down, row] of fen.split(' ', 1)[0]!.split('/').entries()) {
    let file = 0;
    for (const sign of row) {
      if (/[1-8]/.test(sign)) {
        file += Number(sign);
        continue;
      }
      const kind = sign.toUpperCase();
      const colour = sign === kind ? 'w' : 'b';
      if ('KQRBNP'.includes(kind)) pieces.set(`${FILES[file]}${8 - down}`, `${colour}${kind}` as PieceCode);
      file++;
    }
  }
  return pieces;
}

const fromTop = (orientation: Colour, row: number) => (orientation === 'w' ? 8 - row : row + 1);
const fromLeft = (orientation: Colour, column: number) => FILES[orientation === 'w' ? column : 7 - column]!;

/** The names of the squares, row by row from the top left, as somebody with these pieces sees them. */
export const squaresFrom = (orientation: Colour) =>
  Array.from(
    { length: 64 },
    (_, at) => `${fromLeft(orientation, at % 8)}${fromTop(orientation, Math.floor(at / 8))}`,
  );

/** From one square to another, for a piece: its drawing is moved by its own size, 92 % of a square. */
export function wayBetween(squares: readonly string[], from: string, to: string) {
  const [start, end] = [squares.indexOf(from), squares.indexOf(to)];
  const [right, down] = [(end % 8) - (start % 8), Math.floor(end / 8) - Math.floor(start / 8)];
  return `translate(${(100 * right) / 0.92}%, ${(100 * down) / 0.92}%)`;
}
