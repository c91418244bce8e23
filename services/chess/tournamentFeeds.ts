import { type LiveSource, listSource } from '@/services/backend/useLive';
import type { Tournament, TournamentParticipant, TournamentRound, TournamentStatus } from './tournament';

export type TournamentFeed = {
  /** Undefined until it has been read, null where there is none. */
  tournament?: Tournament | null;
  /** These too are undefined until they have been read. */
  rounds?: readonly TournamentRound[];
  participants?: readonly TournamentParticipant[];
};

/** Everything about one tournament, by its id. */
export const tournamentSource: LiveSource<TournamentFeed> = {
  start: () => ({}),
  load: async () => {
    const service = await import('./tournamentService');
    return (id, publish, fail) => {
      const stops = [
        service.subscribeTournament(id, (tournament) => publish({ tournament }, 'ready'), fail),
        service.subscribeTournamentRounds(id, (rounds) => publish({ rounds }), fail),
        service.subscribeTournamentParticipants(id, (participants) => publish({ participants }), fail),
      ];
      return () => {
        for (const stop of stops) stop();
      };
    };
  },
};

const ALL: readonly TournamentStatus[] = ['draft', 'registration', 'running', 'finished', 'cancelled'];

/** What a company has organised, the newest first. */
export const organisedTournamentsSource = listSource<Tournament>(async () =>
  (await import('./tournamentService')).watchCompanyTournaments(ALL),
);
