import { markRequestsSeen } from '@/services/friends/friendRequests';
import { subscribeFriends } from '@/services/friends/subscribeFriends';
import { subscribeIncomingRequests } from '@/services/friends/subscribeIncomingRequests';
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
    subscribeFriends(uid, (friends) => publish({ friends })),
    subscribeIncomingRequests(uid, (requests) => {
      publish({ requests });
      void markRequestsSeen(requests.filter(({ seenByTo }) => seenByTo !== true).map(({ id }) => id));
    }),
  ];
  return () => {
    for (const close of listeners) close();
  };
};

export const watchCompanyTournaments: Watch<CompanyTournaments> = (companyUid, publish) =>
  subscribeCompanyTournaments(companyUid, ['registration', 'running'], (companyTournaments) =>
    publish({ companyTournaments }),
  );
