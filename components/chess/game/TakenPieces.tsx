import { PIECE_NAMES, PIECES, type PieceCode } from '@/components/chess/board/pieces';
import { tx } from '@/i18n/tx';
import { type Colour, otherColour } from '@/utils/chess/chessRules';
import { lostPieces } from '@/utils/chess/lostPieces';

/** On the colour of the board, where pieces of both sides can be seen; equal ones overlap. */
export function TakenPieces({ by, fen }: { by: Colour; fen: string }) {
  const loser = otherColour(by);
  const pieces = [...lostPieces(fen, loser)].map((kind) => `${loser}${kind}` as PieceCode);
  if (pieces.length === 0) return null;
  const names = pieces.map((piece) => tx(PIECE_NAMES[piece])).join(', ');
  return (
    <span
      role="img"
      aria-label={tx('Aldığı taşlar: {pieces}', { pieces: names })}
      className="forced-color-adjust-none flex rounded-md bg-[#b58863] px-1 py-px"
    >
      {pieces.map((piece, at) => (
        <svg
          // biome-ignore lint/suspicious/noArrayIndexKey: equal pieces differ in nothing else
          key={at}
          viewBox="0 0 45 45"
          aria-hidden="true"
          className={`size-4 ${piece === pieces[at - 1] ? '-ml-2.5' : ''}`}
        >
          {PIECES[piece]}
        </svg>
      ))}
    </span>
  );
}
