import { CHESS_DEFAULT_RATING } from './chessConstants';

/** What a chess profile says of somebody who has not played yet. */
export const NEW_CHESS_RECORD = {
  rating: CHESS_DEFAULT_RATING,
  ...{ gamesPlayed: 0, wins: 0, losses: 0, draws: 0 },
  ...{ tournamentsPlayed: 0, tournamentsWon: 0, championships: [] },
};
