import { memo } from 'react';
import { PIECE_NAMES } from '@/components/chess/board/pieces';
import { placementOf, type Squares } from '@/components/chess/board/placement';
import { tx } from '@/i18n/tx';
import type { Colour } from '@/utils/chess/chessRules';

type LastMoveProps = {
  fen: string;
  move: Squares | null;
  myColor: Colour | null;
  /** What waits for the player's answer, and is told in its place. */
  question?: string | false;
};

/** Reads out what the other side has played. Always there: what comes together with its text is often not read. */
export const LastMove = memo(({ fen, move, myColor, question }: LastMoveProps) => {
  const piece = move && placementOf(fen).get(move.to);
  return (
    <p role="status" className="sr-only">
      {question || (piece && piece[0] !== myColor && `${tx(PIECE_NAMES[piece])}, ${move.from} – ${move.to}`)}
    </p>
  );
});
