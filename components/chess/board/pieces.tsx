/*
 * Builds the drawings of the chess pieces. `FIGURES` holds the shape of each kind once, `LOOKS`
 * the colours of either side, and `draw` joins the two. The twelve results are made when the
 * module loads and kept in `PIECES`, so squares with the same piece share one element.
 * `PIECE_NAMES` gives the spoken names under the same codes.
 */
import type { ReactNode } from 'react';
import { txk } from '@/i18n/tx';
import type { Colour } from '@/utils/chess/chessRules';

type Kind = 'K' | 'Q' | 'R' | 'B' | 'N' | 'P';
/**
 * Colour first, then kind, as in "wK". `ChessBoard` reads the first character as the colour, so
 * the order matters.
 */
export type PieceCode = `${Colour}${Kind}`;

/** In a box of 45 × 45. Outlines are filled with the piece's colour, later ones over earlier ones; lines lie on them. */
type Figure = {
  /**
   * Each path serves as its own React key, so a figure must not hold the same one twice.
   */
  outlines: readonly string[];
  /**
   * Painted after all outlines. The x alone is the React key, so two balls of one figure need
   * different x values, as the queen's five have.
   */
  balls?: readonly (readonly [x: number, y: number, radius: number])[];
  /**
   * One path for all strokes, which may jump with `M`; it is never filled.
   */
  lines: string;
  /**
   * A spot in the detail colour, without an outline.
   */
  eye?: readonly [x: number, y: number, radius: number];
};

/**
 * The coordinates fit the `0 0 45 45` view box that `Square` and `ChessPiece` set; another size
 * would have to change in all three places. An outline need not enclose an area: the king's cross
 * is two open lines, of which only the stroke is seen.
 */
const FIGURES: Record<Kind, Figure> = {
  K: {
    outlines: [
      'M22.5 4v8M19 7.3h7',
      'M22.5 25c-4.2-5-4.3-10.8 0-13.4 4.3 2.6 4.2 8.4 0 13.4z',
      'M12 32.5C6 27.6 4.8 19.8 10.2 17.3c4.7-2.1 10.3.9 12.3 7.7 2-6.8 7.6-9.8 12.3-7.7 5.4 2.5 4.2 10.3-1.8 15.2z',
      'M12 32.5c6.2-2.3 14.8-2.3 21 0v5.6c-6.2 2.5-14.8 2.5-21 0z',
    ],
    lines: 'M12 35.3c6.2-2.3 14.8-2.3 21 0M14.8 28.3c-3.6-3-4.3-6.6-2.4-7.8M30.2 28.3c3.6-3 4.3-6.6 2.4-7.8',
  },
  Q: {
    outlines: [
      'M10.8 29.5L7 15.5l7.6 8.3-.5-12.5 5.9 11.3 2.5-13 2.5 13 5.9-11.3-.5 12.5 7.6-8.3-3.8 14z',
      'M10.8 29.5c7.4-2.4 16-2.4 23.4 0-1.5 2.2-1.2 5.2.3 8.3-7.5 2.7-16.5 2.7-24 0 1.5-3.1 1.8-6.1.3-8.3z',
    ],
    balls: [
      [6.3, 13.2, 2.4],
      [13.8, 9, 2.4],
      [22.5, 7.3, 2.4],
      [31.2, 9, 2.4],
      [38.7, 13.2, 2.4],
    ],
    lines: 'M11.8 33c7-2 14.4-2 21.4 0M11.2 36c7.4-2.1 15.2-2.1 22.6 0',
  },
  R: {
    outlines: [
      'M14.5 18.5h16v13.2h-16z',
      'M11 8.5h4.7v3H20v-3h5v3h4.3v-3H34v7l-3.5 3h-16l-3.5-3z',
      'M14.5 31.7h16l2.3 3H12.2z',
      'M9.5 34.7h26v4h-26z',
    ],
    lines: 'M12.2 15.5h20.6M15.5 18.5h14M15.5 31.7h14M13 34.7h19',
  },
  B: {
    outlines: [
      'M15.3 33.3c-4 .6-6.8 1.8-7.3 5.2h29c-.5-3.4-3.3-4.6-7.3-5.2z',
      'M16 27.6h13l1.6 5.8c-4.8 1.5-11.4 1.5-16.2 0z',
      'M22.5 10.5c-7.3 4.6-10.3 10-8.6 14.6.9 2.4 4 3.7 8.6 3.7s7.7-1.3 8.6-3.7c1.7-4.6-1.3-10-8.6-14.6z',
    ],
    balls: [[22.5, 8, 2.6]],
    lines: 'M22.5 16v7M19 19.3h7M15.3 30.8c4.5 1.3 9.9 1.3 14.4 0M15.3 27.3c4.2 1.7 10.2 1.7 14.4 0',
  },
  N: {
    outlines: [
      'M14 38.5c-.2-6 2.4-9.6 6.2-12.4 2-1.5 2.6-3.3 2.3-5.3-2.4 2.2-5.4 2.7-7.7 4.4-1.5 1.1-1.9 3.5-3.9 4-2.6.7-4.8-1.7-4.3-4.4.5-2.6 2.8-5 3.8-7.7.8-2.2 1.4-3.7 2.9-5.3L13 7l4.5 2.5L20.5 6l1.9 3.9c8.6 1.3 14.1 9 14.1 18.8 0 3.6-.4 6.8-.8 9.8z',
    ],
    lines: 'M25 13.5c5.3 3.3 7.8 9.6 7.3 21.5M9.3 25.8l.6-.9',
    eye: [15.4, 15.8, 1.3],
  },
  P: {
    outlines: [
      'M18.6 20.5c0 5.6-1.9 9.3-6.6 13.2v4.8h21v-4.8c-4.7-3.9-6.6-7.6-6.6-13.2z',
      'M16.5 19.2h12c.9 0 .9 2.6 0 2.6h-12c-.9 0-.9-2.6 0-2.6z',
    ],
    balls: [[22.5, 13.5, 5.7]],
    lines: 'M12.8 34.3h19.4',
  },
};

/**
 * The outer stroke is black for both sides. Lines within a black piece would vanish in its fill,
 * so their colour is light there, and they are a little thinner.
 */
const LOOKS = {
  w: { fill: '#fff', detail: '#000', detailWidth: 1.5 },
  b: { fill: '#000', detail: '#ececec', detailWidth: 1.2 },
};

function draw(colour: Colour, kind: Kind): ReactNode {
  // Kinds without balls get an empty list, so the mapping below needs no check.
  const { outlines, balls = [], lines, eye } = FIGURES[kind];
  const { fill, detail, detailWidth } = LOOKS[colour];
  // SVG has no z-index here: what comes later covers what came before, so lines and eye must
  // follow outlines and balls. Fill and stroke are inherited from the group, which is why the
  // lines set `fill="none"`; otherwise their curves would be filled as areas.
  return (
    <g fill={fill} stroke="#000" strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round">
      {outlines.map((outline) => (
        <path key={outline} d={outline} />
      ))}
      {balls.map(([x, y, radius]) => (
        <circle key={x} cx={x} cy={y} r={radius} />
      ))}
      <path d={lines} fill="none" stroke={detail} strokeWidth={detailWidth} />
      {eye && <circle cx={eye[0]} cy={eye[1]} r={eye[2]} fill={detail} stroke="none" />}
    </g>
  );
}

/** Each is drawn once, so that a board with new highlights draws no piece again. */
export const PIECES: Record<PieceCode, ReactNode> = {
  ...{ wK: draw('w', 'K'), wQ: draw('w', 'Q'), wR: draw('w', 'R') },
  ...{ wB: draw('w', 'B'), wN: draw('w', 'N'), wP: draw('w', 'P') },
  ...{ bK: draw('b', 'K'), bQ: draw('b', 'Q'), bR: draw('b', 'R') },
  ...{ bB: draw('b', 'B'), bN: draw('b', 'N'), bP: draw('b', 'P') },
};

/**
 * `Square` passes these through `tx` when it draws its label, so they are held as keys and not as
 * finished translations. The `Record` type makes a missing piece a compile error, even with the
 * entries spread over several objects.
 */
export const PIECE_NAMES: Record<PieceCode, string> = {
  ...{ wK: txk('beyaz şah'), wQ: txk('beyaz vezir'), wR: txk('beyaz kale') },
  ...{ wB: txk('beyaz fil'), wN: txk('beyaz at'), wP: txk('beyaz piyon') },
  ...{ bK: txk('siyah şah'), bQ: txk('siyah vezir'), bR: txk('siyah kale') },
  ...{ bB: txk('siyah fil'), bN: txk('siyah at'), bP: txk('siyah piyon') },
};
