import type { Watch } from '@/services/backend/useLive';
import type { ChessGame } from './chessGame';
import type { ChessProfile } from './chessProfile';
import { subscribeChessProfile } from './chessProfileService';
import { subscribeGame } from './gameService';
import { watchCompanyTournaments } from './tournamentService';

export { watchMyGames, watchRunningGames } from './gameService';
export { watchGlobalTournaments } from './tournamentService';

export const watchProfile: Watch<{ profile?: ChessProfile | null }> = (uid, publish) =>
  subscribeChessProfile(uid, (profile) => publish({ profile }));

export const watchGame: Watch<{ game?: ChessGame | null }> = (id, publish) =>
  subscribeGame(id, (game) => publish({ game }));

export const watchOpenTournaments = watchCompanyTournaments(['registration', 'running']);
