import type { Chess } from 'chess.js';
import { type Colour, loadPosition, movesFrom, pieceOn, tryMove } from './chessRules';

export type PromotionPiece = 'q' | 'r' | 'b' | 'n';
export type PromotionRequest = { from: string; to: string };
/** A move that is shown and not sent yet. */
export type PendingMove = { from: string; to: string; promotion?: PromotionPiece; san: string; uci: string };

export type Press =
  | { does: 'select'; square: string | null }
  | { does: 'move'; from: string; to: string }
  | { does: 'promote'; from: string; to: string };

/** What a press on a square means to the side to move. */
export function pressSquare(board: Chess, colour: Colour, selected: string | null, square: string): Press {
  if (selected && selected !== square) {
    const moves = movesFrom(board, selected);
    const move = moves.find(({ to }) => to === square) ?? moves.find(({ rook }) => rook === square);
    if (move) return { does: move.isPromotion ? 'promote' : 'move', from: selected, to: move.to };
  }
  const isOwn = pieceOn(board, square)?.color === colour;
  return { does: 'select', square: isOwn && square !== selected ? square : null };
}

/** The move as it will be written; null when the rules forbid it. */
export function previewMove(
  fen: string,
  from: string,
  to: string,
  promotion?: PromotionPiece,
): PendingMove | null {
  const board = loadPosition(fen);
  const uci = `${from}${to}${promotion ?? ''}`;
  const move = board && tryMove(board, uci);
  return move ? { from, to, promotion, san: move.san, uci } : null;
}
