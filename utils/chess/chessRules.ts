import { Chess, type Square } from 'chess.js';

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

/** Plays the moves from the start, as far as the rules allow them. */
function replay(moves: readonly string[]) {
  const board = new Chess();
  const sans: string[] = [];
  for (const uci of moves) {
    const move = tryMove(board, uci);
    if (!move) break;
    if (move.lan !== uci) {
      board.undo(); // the library overlooks a promotion where there is none
      break;
    }
    sans.push(move.san);
  }
  return { board, sans };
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
  const replayed = replay(game.moves).board;
  const board = replayed.fen() === game.fen ? replayed : loadPosition(game.fen);
  const move = board && tryMove(board, uci);
  return move ? positionOf(board, [...game.moves, move.lan], move.san) : null;
}

export const findMove = (board: Chess, from: string, to: string) =>
  board.moves({ square: from as Square, verbose: true }).find((move) => move.to === to);

const rookSquares = (rank: string) => ({ k: `h${rank}`, q: `a${rank}` });

/** Where the piece on a square may go; a king that may castle also finds the rook there. */
export function targetsOf(board: Chess, square: string): string[] {
  const moves = board.moves({ square: square as Square, verbose: true });
  const rooks = rookSquares(square[1]!);
  return [
    ...new Set([
      ...moves.map(({ to }) => to),
      ...moves.filter((move) => move.isKingsideCastle()).map(() => rooks.k),
      ...moves.filter((move) => move.isQueensideCastle()).map(() => rooks.q),
    ]),
  ];
}

/** The king's own target when a rook is pressed to castle with it. */
export function castlingTarget(board: Chess, king: string, rook: string): string | null {
  const rooks = rookSquares(king[1]!);
  const move = board
    .moves({ square: king as Square, verbose: true })
    .find(
      (one) => (one.isKingsideCastle() && rooks.k === rook) || (one.isQueensideCastle() && rooks.q === rook),
    );
  return move?.to ?? null;
}

export const pieceOn = (board: Chess, square: string) => board.get(square as Square) ?? null;

/** Where the king of the side to move stands, when it is in check. */
export const checkedKing = (board: Chess): string | null =>
  board.isCheck() ? (board.findPiece({ type: 'k', color: board.turn() })[0] ?? null) : null;
