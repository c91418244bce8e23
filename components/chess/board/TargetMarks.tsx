import { memo } from 'react';

type TargetMarksProps = {
  /** The names of the squares, row by row from the top left. */
  squares: readonly string[];
  targets: ReadonlySet<string>;
  pieces: ReadonlyMap<string, unknown>;
};

/** A circle in the middle of a square, as a path; the side of a square is 1. */
function circleOn(at: number, radius: number) {
  const [left, middle] = [(at % 8) + 0.5 - radius, Math.floor(at / 8) + 0.5];
  const half = (way: number) => `a${radius} ${radius} 0 0 0 ${2 * way * radius} 0`;
  return `M${left} ${middle}${half(1)}${half(-1)}`;
}

/**
 * Where the chosen piece may go: a dot, or a ring around another piece. One drawing over the whole board: with a mark of its
 * own in every square a press takes much longer.
 */
export const TargetMarks = memo(({ squares, targets, pieces }: TargetMarksProps) => {
  const marksOf = (isTaken: boolean, radius: number) =>
    squares
      .map((name, at) => (targets.has(name) && pieces.has(name) === isTaken ? circleOn(at, radius) : ''))
      .join('');
  return (
    <svg
      viewBox="0 0 8 8"
      aria-hidden="true"
      className="pointer-events-none absolute inset-0 size-full fill-none stroke-black/25"
    >
      <path d={marksOf(false, 0.06)} strokeWidth={0.12} />
      <path d={marksOf(true, 0.46)} strokeWidth={0.08} />
    </svg>
  );
});
