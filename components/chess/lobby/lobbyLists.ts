import { type ChessGame, isMyTurn } from '@/services/chess/chessGame';
import type { Tournament } from '@/services/chess/tournament';

const MOST_FINISHED = 5;

/** How much a running game needs its player's attention. */
const urgency = (game: ChessGame, uid: string) =>
  (game.type === 'tournament' ? 2 : 0) + (isMyTurn(game, uid) ? 1 : 0);

/** The most urgent first. */
export const byUrgency = (running: readonly ChessGame[], uid: string) =>
  [...running].sort((one, other) => urgency(other, uid) - urgency(one, uid));

/** Withdrawn and declined games are in none of them, and running ones have a list of their own. */
export function groupGames(games: readonly ChessGame[], uid: string) {
  const having = (status: ChessGame['status']) => games.filter((game) => game.status === status);
  const pending = having('pending');
  return {
    incoming: pending.filter(({ createdBy }) => createdBy !== uid),
    outgoing: pending.filter(({ createdBy }) => createdBy === uid),
    finished: having('finished').slice(0, MOST_FINISHED),
  };
}

/** The company's own first. One on board is only for those who sail on that ship. */
export function shownTournaments(
  ofCompany: readonly Tournament[],
  global: readonly Tournament[],
  vessel: string | null,
): Tournament[] {
  const own = ofCompany.filter(
    (tournament) => tournament.scope !== 'ship' || (vessel && tournament.vessel === vessel),
  );
  return [...own, ...global.filter(({ id }) => !own.some((tournament) => tournament.id === id))];
}
