import type { Watch } from '@/services/liveData/useLive';
import type { ChessLobby, CompanyTournaments } from './chessLobby';
import { subscribeChessProfile } from './chessProfileService';
import { subscribeMyGames } from './gameService';
import { subscribeCompanyTournaments, subscribeGlobalTournaments } from './tournamentService';

export const watchLobby: Watch<ChessLobby> = (uid, publish) => {
  const listeners = [
    subscribeMyGames(uid, (games) => publish({ games })),
    subscribeChessProfile(uid, (profile) => publish({ profile })),
    subscribeGlobalTournaments((globalTournaments) => publish({ globalTournaments })),
  ];
  return () => {
    for (const close of listeners) close();
  };
};

export const watchCompanyTournaments: Watch<CompanyTournaments> = (companyUid, publish) =>
  subscribeCompanyTournaments(companyUid, ['registration', 'running'], (companyTournaments) =>
    publish({ companyTournaments }),
  );
