import type { Watch } from '@/services/liveData/useLive';
import type { ChessProfile } from './chessProfile';
import { subscribeChessProfile } from './chessProfileService';
import { watchCompanyTournaments } from './tournamentService';

export { watchMyGames } from './gameService';
export { watchGlobalTournaments } from './tournamentService';

export const watchProfile: Watch<{ profile?: ChessProfile | null }> = (uid, publish) =>
  subscribeChessProfile(uid, (profile) => publish({ profile }));

export const watchOpenTournaments = watchCompanyTournaments(['registration', 'running']);
