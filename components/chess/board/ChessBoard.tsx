/*
 * Draws a position given as FEN and reports which square was pressed. It decides nothing about the
 * rules: legal targets, check and selection come from the caller. The FEN becomes a map of pieces
 * and the orientation an order of square names; each memoized `Square` then gets only its own
 * share, mostly as plain values, so unchanged squares are skipped. Clicks and the drag hook are
 * given the same `press`.
 */
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { tx } from '@/i18n/tx';
import type { Colour } from '@/utils/chess/chessRules';
import { placementOf, type Squares, squaresFrom, wayBetween } from './placement';
import { Square } from './Square';
import { TargetMarks } from './TargetMarks';
import { useDraggedPiece } from './useDraggedPiece';
import { useSlidingMove } from './useSlidingMove';
import { walkSquares } from './walkSquares';

type ChessBoardProps = {
  fen: string;
  /** Whose pieces stand at the bottom. */
  orientation: Colour;
  /**
   * Called alike for choosing a piece and for choosing its target; the caller has to tell the two
   * apart.
   */
  onSquarePress?: (square: string) => void;
  selectedSquare?: string | null;
  legalTargets?: readonly string[];
  lastMove?: Squares | null;
  checkSquare?: string | null;
  /**
   * A move not yet in `fen`: its piece is drawn at `to` although the map still has it at `from`.
   */
  previewMove?: Squares | null;
  disabled?: boolean;
};

const HIGHLIGHTS = {
  lastMove: 'rgba(155, 199, 0, 0.41)',
  check: 'rgba(232, 55, 55, 0.55)',
  selection: 'rgba(20, 85, 30, 0.5)',
  preview: 'rgba(20, 85, 200, 0.35)',
};
const isPartOf = (move: Squares | null | undefined, square: string) =>
  move?.from === square || move?.to === square;

export function ChessBoard({
  fen,
  orientation,
  onSquarePress,
  selectedSquare,
  legalTargets,
  lastMove,
  checkSquare,
  previewMove,
  disabled,
}: ChessBoardProps) {
  const pieces = useMemo(() => placementOf(fen), [fen]);
  // Without targets the set is empty. It keeps its identity as long as the caller passes the same
  // array, which spares the memoized `TargetMarks` a new drawing.
  const targets = useMemo(() => new Set(legalTargets), [legalTargets]);
  const squares = useMemo(() => squaresFrom(orientation), [orientation]);

  // Always the same function, so that a press draws only the squares that it changes.
  const latestPress = useRef(onSquarePress);
  // Without a dependency list this runs after every render, so the ref holds the newest callback.
  // A disabled board empties it, and `press` then does nothing, though the squares still call it.
  useEffect(() => {
    latestPress.current = disabled ? undefined : onSquarePress;
  });
  const press = useCallback((square: string) => latestPress.current?.(square), []);

  // Piece codes begin with the colour, as in "wP", so only pieces of the side at the bottom count
  // as own.
  const isOwn = (square: string) => !disabled && pieces.get(square)?.[0] === orientation;
  const dragging = useDraggedPiece({ squares, isOwn, isTarget: (square) => targets.has(square), press });
  const board = useRef<HTMLDivElement>(null);
  useSlidingMove(board, squares, lastMove, previewMove);

  // CSS paints the first background image on top, so this order is the stacking order. Colours
  // can't be stacked as such, hence gradients from a colour to itself. The result is a string,
  // which a memoized square compares by value; with no highlight it is empty.
  const layersOf = (square: string) =>
    [
      isPartOf(previewMove, square) && HIGHLIGHTS.preview,
      selectedSquare === square && HIGHLIGHTS.selection,
      checkSquare === square && HIGHLIGHTS.check,
      isPartOf(lastMove, square) && HIGHLIGHTS.lastMove,
    ]
      .filter(Boolean)
      .map((colour) => `linear-gradient(${colour}, ${colour})`)
      .join();

  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset would bring its own layout
    <div
      ref={board}
      role="group"
      aria-label={tx('Satranç tahtası')}
      {...walkSquares}
      {...dragging}
      // Contrast themes too leave it its colours. The squares' names keep clear of the pieces, in large text too.
      className="forced-color-adjust-none relative grid aspect-square w-full touch-manipulation select-none grid-cols-8 grid-rows-8 overflow-hidden rounded-lg font-bold text-[max(8px,2.75cqw)]"
    >
      {squares.map((name, at) => (
        <Square
          key={name}
          name={name}
          at={at}
          piece={pieces.get(name)}
          layers={layersOf(name)}
          isSelected={selectedSquare === name}
          isTarget={targets.has(name)}
          isOwn={isOwn(name)}
          way={previewMove?.from === name ? wayBetween(squares, name, previewMove.to) : undefined}
          isTaken={previewMove?.to === name}
          disabled={disabled}
          onPress={press}
        />
      ))}
      <TargetMarks squares={squares} targets={targets} pieces={pieces} />
    </div>
  );
}
