import type { Colour, GameResult } from '@/utils/chess/chessRules';
import type { ResultReason } from '@/utils/chess/gameEnd';
import type { StoredTime } from '@/utils/dates/readTime';

/** A player as the game began; never renewed. */
export type ChessPlayer = {
  uid: string;
  name: string;
  photoURL: string | null;
  rank: string | null;
  vessel: string | null;
  companyUid: string | null;
  rating: number;
};

/** `games/{id}` */
export type ChessGame = {
  id: string;
  type: 'casual' | 'tournament';
  tournamentId: string | null;
  roundNumber: number | null;
  /** White, then black. */
  players: [string, string];
  white: ChessPlayer;
  black: ChessPlayer;
  status: 'pending' | 'active' | 'finished' | 'declined' | 'cancelled';
  createdBy: string;
  turn: Colour;
  fen: string;
  /** "e2e4", "e7e8q" */
  moves: string[];
  moveCount: number;
  /** Also the start, before the first move. Null on the mover's device until the server has confirmed the move. */
  lastMoveAt: StoredTime | null;
  lastMoveSan: string | null;
  moveTimeLimitHours: number;
  /** By the clock of the device that has moved; `turnEndsAt` tells the one that counts. */
  moveDeadline: StoredTime | null;
  /** Whose offer waits for an answer. */
  drawOffer: Colour | null;
  result: GameResult | null;
  resultReason: ResultReason | null;
  winnerUid: string | null;
  createdAt: StoredTime | null;
  updatedAt: StoredTime | null;
  finishedAt: StoredTime | null;
  /** Set by the backend once the result stands in both profiles. */
  countedAt?: StoredTime;
};

type Seats = Pick<ChessGame, 'white' | 'black'>;

export function colorOf({ white, black }: Seats, uid: string): Colour | null {
  if (white.uid === uid) return 'w';
  return black.uid === uid ? 'b' : null;
}

export function opponentOf(game: Seats, uid: string): ChessPlayer | null {
  const colour = colorOf(game, uid);
  return colour && (colour === 'w' ? game.black : game.white);
}

export const isMyTurn = (game: Pick<ChessGame, 'white' | 'black' | 'status' | 'turn'>, uid: string) =>
  game.status === 'active' && colorOf(game, uid) === game.turn;
