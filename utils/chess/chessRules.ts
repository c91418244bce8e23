import { Chess, type Move, type Square } from 'chess.js';

export type Colour = 'w' | 'b';
export type GameResult = '1-0' | '0-1' | '1/2-1/2';
/** Ends that stand on the board. */
export type BoardEnd = 'checkmate' | 'stalemate' | 'insufficient_material' | 'threefold' | 'fifty_move';
export type GameEnd = { result: GameResult; resultReason: BoardEnd };

/** A game after its last move, in the fields in which it is stored. */
export type PlayedPosition = {
  fen: string;
  moves: string[];
  moveCount: number;
  turn: Colour;
  lastMoveSan: string | null;
  end: GameEnd | null;
};

export const winFor = (colour: Colour): GameResult => (colour === 'w' ? '1-0' : '0-1');
export const otherColour = (colour: Colour): Colour => (colour === 'w' ? 'b' : 'w');

/** "e7e8q" as the rules library takes it. */
const partsOf = (uci: string) => ({ from: uci.slice(0, 2), to: uci.slice(2, 4), promotion: uci[4] });

/** Plays a move on the board; null when the rules forbid it. */
export function tryMove(board: Chess, uci: string) {
  try {
    return board.move(partsOf(uci));
  } catch {
    return null;
  }
}

/** Null when the text is no position. */
export function loadPosition(fen: string): Chess | null {
  try {
    return new Chess(fen);
  } catch {
    return null;
  }
}

/** The game that was replayed last. The next one is mostly the same with one more move. */
const replayed = { board: new Chess(), moves: [] as Move[] };

/** Plays the moves from the start, as far as the rules allow them. Whoever plays on takes the move back. */
function replay(moves: readonly string[]) {
  const { board, moves: known } = replayed;
  const parting = known.findIndex((move, at) => move.lan !== moves[at]);
  if (parting >= 0) for (const _ of known.splice(parting)) board.undo();
  for (const uci of moves.slice(known.length)) {
    const move = tryMove(board, uci);
    if (!move) break;
    if (move.lan !== uci) {
      board.undo(); // the library overlooks a promotion where there is none
      break;
    }
    known.push(move);
  }
  return { board, sans: known.map(({ san }) => san) };
}

export const movesToSan = (moves: readonly string[]) => replay(moves).sans;

/** The board must know its history, or no position ever comes back. */
function endOf(board: Chess): GameEnd | null {
  if (board.isCheckmate()) return { result: winFor(otherColour(board.turn())), resultReason: 'checkmate' };
  const draws: [BoardEnd, boolean][] = [
    ['stalemate', board.isStalemate()],
    ['insufficient_material', board.isInsufficientMaterial()],
    ['threefold', board.isThreefoldRepetition()],
    ['fifty_move', board.isDraw()],
  ];
  const draw = draws.find(([, holds]) => holds);
  return draw ? { result: '1/2-1/2', resultReason: draw[0] } : null;
}

const positionOf = (board: Chess, moves: string[], lastMoveSan: string | null): PlayedPosition => ({
  ...{ fen: board.fen(), moves, moveCount: moves.length, turn: board.turn(), lastMoveSan, end: endOf(board) },
});

/** Where the moves lead; the first impossible one and what follows it are left out. */
export function replayGame(moves: readonly string[]): PlayedPosition {
  const { board, sans } = replay(moves);
  return positionOf(board, moves.slice(0, sans.length), sans.at(-1) ?? null);
}

/** The game after one more move, or null when the rules forbid it. */
export function playMove(
  game: { fen: string; moves: readonly string[] },
  uci: string,
): PlayedPosition | null {
  const known = replay(game.moves).board;
  const board = known.fen() === game.fen ? known : loadPosition(game.fen);
  const move = board && tryMove(board, uci);
  if (!move) return null;
  const position = positionOf(board, [...game.moves, move.lan], move.san);
  board.undo();
  return position;
}

export type LegalMove = {
  to: string;
  isPromotion: boolean;
  /** Where the rook stands with which the king castles. */
  rook: string | null;
};

const DESTINATION = /([a-h][1-8])(=[QRBN])?[+#]?$/;

function readMove(san: string, from: string): LegalMove {
  const rank = from[1]!;
  if (san.startsWith('O-O-O')) return { to: `c${rank}`, isPromotion: false, rook: `a${rank}` };
  if (san.startsWith('O-O')) return { to: `g${rank}`, isPromotion: false, rook: `h${rank}` };
  const [, to, promotion] = DESTINATION.exec(san)!;
  return { to: to!, isPromotion: promotion !== undefined, rook: null };
}

/** What the piece on a square may do. Read from the short notation: the library's full moves take ten times as long. */
export const movesFrom = (board: Chess, square: string): LegalMove[] =>
  board.moves({ square: square as Square }).map((san) => readMove(san, square));

/** Where the piece on a square may go; a king that may castle also finds the rook there. */
export function targetsOf(board: Chess, square: string): string[] {
  const moves = movesFrom(board, square);
  return [...new Set([...moves.map(({ to }) => to), ...moves.flatMap(({ rook }) => rook ?? [])])];
}

export const pieceOn = (board: Chess, square: string) => board.get(square as Square) ?? null;

/** Where the king of the side to move stands, when it is in check. */
export const checkedKing = (board: Chess): string | null =>
  board.isCheck() ? (board.findPiece({ type: 'k', color: board.turn() })[0] ?? null) : null;
