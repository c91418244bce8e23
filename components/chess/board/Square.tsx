/*
 * Draws one square as a button with its colour, highlights, edge labels and piece. It is memoized,
 * so it is drawn again only when one of its own props changes, which needs an `onPress` that stays
 * the same function. `at` decides colour and labels while `name` is what gets reported, so both
 * must come from the same ordering of the board.
 */
import { memo } from 'react';
import { tx } from '@/i18n/tx';
import { PIECE_NAMES, PIECES, type PieceCode } from './pieces';

type SquareProps = {
  name: string;
  /** Its place from the top left. */
  at: number;
  piece?: PieceCode;
  /** Background images, the uppermost first. */
  layers: string;
  isSelected: boolean;
  /**
   * Only adds words to the label here; the visible mark is drawn by `TargetMarks`.
   */
  isTarget: boolean;
  /** The piece can be moved now. */
  isOwn: boolean;
  /** Where the piece is shown while its move waits for the player, as a transform. */
  way?: string;
  /** Another piece is shown here meanwhile. */
  isTaken: boolean;
  /**
   * Changes the look and what is announced. A click still calls `onPress`, and the board drops it.
   */
  disabled?: boolean;
  onPress: (name: string) => void;
};

const LIGHT = '#f0d9b5';
const DARK = '#b58863';

export const Square = memo(function Square({
  name,
  at,
  piece,
  layers,
  isSelected,
  isTarget,
  isOwn,
  way,
  isTaken,
  disabled,
  onPress,
}: SquareProps) {
  const [row, column] = [Math.floor(at / 8), at % 8];
  // Place 0 gives 0 + 0, light; place 1 gives 0 + 1, dark. Turning the board makes the sum 14
  // minus the old one, so a square keeps its colour.
  const isLight = (row + column) % 2 === 0;
  const label = [name, piece && tx(PIECE_NAMES[piece]), isTarget && tx('hamle yapılabilir')];
  // Only the first square is rendered as a tab stop, or the board would take 64 presses of Tab to
  // pass. The drawing is keyed by its piece: when another piece takes the square, a new element
  // appears instead of the old one changing, so it inherits no running transition.
  return (
    <button
      type="button"
      data-square={name}
      aria-label={label.filter(Boolean).join(', ')}
      aria-pressed={isSelected}
      aria-disabled={disabled || undefined}
      tabIndex={at === 0 ? 0 : -1}
      onClick={() => onPress(name)}
      className={`relative min-w-0 footless:scroll-mb-26 leading-none outline-none focus-visible:z-1 focus-visible:ring-3 focus-visible:ring-blue-600 focus-visible:ring-inset ${disabled ? 'cursor-default' : ''} ${isOwn ? 'cursor-grab touch-none' : ''} ${way ? 'z-1' : ''}`}
      style={{
        backgroundColor: isLight ? LIGHT : DARK,
        backgroundImage: layers || undefined,
        color: isLight ? DARK : LIGHT,
      }}
    >
      {column === 0 && <span className="absolute top-px left-0.5">{name[1]}</span>}
      {row === 7 && <span className="absolute right-0.5 bottom-0">{name[0]}</span>}
      {piece && (
        <svg
          key={piece}
          viewBox="0 0 45 45"
          aria-hidden="true"
          className={`pointer-events-none absolute inset-[4%] size-[92%] transition-[transform,opacity] duration-150 ease-settle ${isTaken ? 'opacity-0' : ''}`}
          style={{ transform: way }}
        >
          {PIECES[piece]}
        </svg>
      )}
    </button>
  );
});
