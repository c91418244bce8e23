import { type LiveSource, listSource } from '@/services/backend/useLive';
import type { ChessGame } from './chessGame';
import type { ChessProfile } from './chessProfile';
import type { Tournament } from './tournament';

const watchers = () => import('./watchLobby');

/** A player's games, the newest changed first. */
export const myGamesSource = listSource<ChessGame>(async () => (await watchers()).watchMyGames);
export const runningGamesSource = listSource<ChessGame>(async () => (await watchers()).watchRunningGames);
/** One game by its id. */
export const gameSource: LiveSource<{ game?: ChessGame | null }> = {
  start: () => ({}),
  load: async () => (await watchers()).watchGame,
};
/** Undefined until the backend has told it. */
export const chessProfileSource: LiveSource<{ profile?: ChessProfile | null }> = {
  start: () => ({}),
  load: async () => (await watchers()).watchProfile,
};
/** Open and running ones for everybody. */
export const globalTournamentsSource = listSource<Tournament>(
  async () => (await watchers()).watchGlobalTournaments,
);
/** Open and running ones of one company. */
export const companyTournamentsSource = listSource<Tournament>(
  async () => (await watchers()).watchOpenTournaments,
);
