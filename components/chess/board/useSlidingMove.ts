/*
 * Animates a new last move by letting the piece, already drawn on its target square, start from
 * where it came and settle into place. Two refs remember what was shown and what was previewed, so
 * neither is played again.
 */
import { type RefObject, useEffect, useRef } from 'react';
import { prefersCalm } from '@/components/ui/motion/calm';
import { type Squares, wayBetween } from './placement';

const TIMING = { duration: 180, easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)' };

/** A new move slides to its square, unless its preview already stands there. */
export function useSlidingMove(
  board: RefObject<HTMLElement | null>,
  squares: readonly string[],
  lastMove: Squares | null | undefined,
  previewMove: Squares | null | undefined,
) {
  const { from, to } = lastMove ?? {};
  const move = `${from}${to}`;
  // Starts with the move found on mounting, so opening a board does not replay it.
  const shown = useRef(move);
  const previewed = useRef('');
  // Stands before the sliding effect so a preview is noted first. It is not cleared when the
  // preview ends, since the real move may arrive only after that.
  useEffect(() => {
    if (previewMove) previewed.current = `${previewMove.from}${previewMove.to}`;
  }, [previewMove]);
  useEffect(() => {
    const isNew = move !== shown.current && move !== previewed.current;
    // Noted even when nothing slides, or a skipped move would count as new on a later run.
    shown.current = move;
    if (!isNew || !from || !to || prefersCalm()) return;
    const square = board.current?.querySelector(`[data-square=${to}]`);
    square?.animate({ zIndex: [2, 2] }, TIMING);
    // Runs backwards, from `to` to `from`: for e2 to e4 seen by White the piece starts two rows
    // lower, at 200 / 0.92 ≈ 217 % of its height, and ends at no offset.
    square?.querySelector('svg')?.animate({ transform: [wayBetween(squares, to, from), 'none'] }, TIMING);
  }, [board, squares, from, to, move]);
}
