import type { ChessGame, ChessPlayer } from '@/services/chess/chessGame';
import type { ChessProfile } from '@/services/chess/chessProfile';
import type { NewDocument } from '@/services/storedDocument';
import { CHESS_DEFAULT_RATING } from '@/utils/chess/chessConstants';
import { replayGame } from '@/utils/chess/chessRules';
import { endedGame, type ResultReason } from '@/utils/chess/gameEnd';
import { NEW_CHESS_RECORD } from '@/utils/chess/newChessRecord';
import { daysAgo, timeInDays } from './dates';
import type { Document } from './document';
import { nameOf, photoOf, SEAFARERS } from './seafarers';

/** [rating, wins, draws, losses] */
const PLAYERS: Record<string, [number, number, number, number]> = {
  adakiyi: [1438, 21, 4, 9],
  boracapa: [1512, 30, 6, 12],
  deryamercan: [1397, 18, 5, 17],
  kaanfener: [1264, 6, 1, 5],
  selinyelken: [1221, 3, 0, 2],
};

type Row = {
  id: string;
  white: string;
  black: string;
  /** Null while the invitation waits; white sends it. */
  moves: string | null;
  /** Since the last move. */
  days: number;
  hoursPerMove: number;
  endedBy?: ResultReason;
};

const THREE_DAYS = 72;

const GAMES: Row[] = [
  {
    ...{ id: 'demoMyTurn', white: 'adakiyi', black: 'boracapa', days: 0.1, hoursPerMove: THREE_DAYS },
    moves:
      'e2e4 e7e5 g1f3 b8c6 f1c4 f8c5 c2c3 g8f6 d2d3 d7d6 e1g1 e8g8 f1e1 a7a6 c4b3 c5a7 b1d2 h7h6 d2f1 f8e8 f1g3 c8e6',
  },
  {
    ...{ id: 'demoTheirTurn', white: 'deryamercan', black: 'adakiyi', days: 0.4, hoursPerMove: THREE_DAYS },
    moves: 'd2d4 g8f6 c2c4 e7e6 b1c3 f8b4 e2e3 e8g8',
  },
  {
    ...{ id: 'demoWatched', white: 'boracapa', black: 'selinyelken', days: 0.2, hoursPerMove: THREE_DAYS },
    moves: 'e2e4 c7c5 g1f3 d7d6 d2d4 c5d4 f3d4 g8f6 b1c3 a7a6 c1e3 e7e5 d4b3',
  },
  {
    id: 'demoInvitation',
    white: 'kaanfener',
    black: 'adakiyi',
    moves: null,
    days: 0.3,
    hoursPerMove: 1 / 20,
  },
  {
    ...{ id: 'demoWon', white: 'adakiyi', black: 'kaanfener', days: 2, hoursPerMove: 1 / 20 },
    moves: 'e2e4 e7e5 g1f3 d7d6 f1c4 c8g4 b1c3 g7g6 f3e5 g4d1 c4f7 e8e7 c3d5',
  },
  {
    ...{ id: 'demoLost', white: 'boracapa', black: 'adakiyi', days: 5, hoursPerMove: 1 / 30 },
    moves: 'd2d4 d7d5 c2c4 d5c4 e2e3 b7b5 a2a4 c7c6 a4b5 c6b5 d1f3',
    endedBy: 'resignation',
  },
];

export function playerOf(uid: string): ChessPlayer {
  const seafarer = SEAFARERS.find((one) => one.uid === uid)!;
  return {
    ...{ uid, name: nameOf(seafarer), photoURL: photoOf(seafarer) ?? null, rank: seafarer.position },
    ...{
      vessel: seafarer.service[0]?.[1] ?? null,
      companyUid: null,
      rating: PLAYERS[uid]?.[0] ?? CHESS_DEFAULT_RATING,
    },
  };
}

export function gameOf({ white, black, moves, days, hoursPerMove, endedBy }: Row): NewDocument<ChessGame> {
  const { end, ...position } = replayGame(moves?.split(' ') ?? []);
  const players: [string, string] = [white, black];
  const lastChange = daysAgo(days);
  const loss = position.turn === 'w' ? '0-1' : '1-0';
  const isOver = end !== null || endedBy !== undefined;
  return {
    ...{ type: 'casual', tournamentId: null, roundNumber: null },
    ...{ players, white: playerOf(white), black: playerOf(black), createdBy: white },
    ...position,
    ...{ status: moves === null ? 'pending' : 'active', result: null, resultReason: null, winnerUid: null },
    ...{ drawOffer: null, moveTimeLimitHours: hoursPerMove },
    ...(end && endedGame(players, end.result, end.resultReason)),
    ...(endedBy && endedGame(players, loss, endedBy)),
    lastMoveAt: moves === null ? null : lastChange,
    moveDeadline: moves === null ? null : timeInDays(hoursPerMove / 24 - days),
    ...{ createdAt: daysAgo(days + 1), updatedAt: lastChange, finishedAt: isOver ? lastChange : null },
    ...(isOver && { countedAt: lastChange }), // stands in the players' records already
  };
}

export const chessDocuments = (): Document[] => [
  ...Object.entries(PLAYERS).map(
    ([uid, [rating, wins, draws, losses]]): Document => [
      `chessProfiles/${uid}`,
      {
        ...playerOf(uid),
        ...NEW_CHESS_RECORD,
        ...{ rating, wins, draws, losses, gamesPlayed: wins + draws + losses },
        ...{ createdAt: daysAgo(200), updatedAt: daysAgo(1) },
      } satisfies NewDocument<ChessProfile>,
    ],
  ),
  ...GAMES.map((game): Document => [`games/${game.id}`, gameOf(game)]),
  // The newest invitation between two people.
  ...GAMES.filter(({ moves }) => moves === null).map(({ id, white, black }): Document => {
    const players = [white, black].sort();
    return [`challenges/${players.join('_')}`, { players, gameId: id }];
  }),
];
