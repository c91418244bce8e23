import type { StoredTime } from '@/utils/dates/readTime';
import type { ChessPlayer } from './chessGame';
import type { Tournament } from './tournament';

/** `chessProfiles/{uid}`: the interface keeps what is shown of the person, the backend what comes from games. */
export type ChessProfile = ChessPlayer & {
  gamesPlayed: number;
  wins: number;
  losses: number;
  draws: number;
  tournamentsPlayed: number;
  tournamentsWon: number;
  championships: Championship[];
  createdAt: StoredTime | null;
  updatedAt: StoredTime | null;
};
export type Championship = Pick<Tournament, 'name' | 'scope' | 'organizerName'> & {
  tournamentId: string;
  wonAt: StoredTime;
};
