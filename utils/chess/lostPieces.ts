import type { Colour } from './chessRules';

/** The most valuable first. */
const AT_FIRST = [
  ['Q', 1],
  ['R', 2],
  ['B', 2],
  ['N', 2],
] as const;
const PAWNS = 8;

/** What one side no longer has, as letters: "QNPP". A promoted pawn is not lost. */
export function lostPieces(fen: string, colour: Colour): string {
  const placement = fen.split(' ', 1)[0]!;
  const count = (kind: string) => placement.split(colour === 'w' ? kind : kind.toLowerCase()).length - 1;
  let lost = '';
  let pawns = PAWNS - count('P');
  for (const [kind, atFirst] of AT_FIRST) {
    const missing = atFirst - count(kind);
    if (missing > 0) lost += kind.repeat(missing);
    else pawns += missing;
  }
  return lost + 'P'.repeat(Math.max(0, pawns));
}
