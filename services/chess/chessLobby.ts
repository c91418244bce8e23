import type { LiveSource } from '@/services/liveData/useLive';
import type { ChessGame } from './chessGame';
import type { ChessProfile } from './chessProfile';
import type { Tournament } from './tournament';

/** What a player has to do with chess, live. A list is null until the backend has told it, the profile undefined. */
export type ChessLobby = {
  /** The newest changed first. */
  games: ChessGame[] | null;
  profile: ChessProfile | null | undefined;
  globalTournaments: Tournament[] | null;
};

export const chessLobbySource: LiveSource<ChessLobby> = {
  start: () => ({ games: null, profile: undefined, globalTournaments: null }),
  load: async () => (await import('./watchLobby')).watchLobby,
};

/** Open and running ones of one company. */
export type CompanyTournaments = { companyTournaments: Tournament[] | null };

export const companyTournamentsSource: LiveSource<CompanyTournaments> = {
  start: (companyUid) => ({ companyTournaments: companyUid ? null : [] }),
  load: async () => (await import('./watchLobby')).watchCompanyTournaments,
};
