import type { LiveSource } from '@/services/liveData/useLive';
import type { Tournament, TournamentParticipant, TournamentRound, TournamentStatus } from './tournament';

type TournamentFeed = {
  /** Undefined until it has been read, null where there is none. */
  tournament?: Tournament | null;
  rounds: readonly TournamentRound[];
  participants: readonly TournamentParticipant[];
};

/** Everything about one tournament, by its id. */
export const tournamentSource: LiveSource<TournamentFeed> = {
  start: () => ({ rounds: [], participants: [] }),
  load: async () => {
    const service = await import('./tournamentService');
    return (id, publish) => {
      const stops = [
        service.subscribeTournament(id, (tournament) => publish({ tournament })),
        service.subscribeTournamentRounds(id, (rounds) => publish({ rounds })),
        service.subscribeTournamentParticipants(id, (participants) => publish({ participants })),
      ];
      return () => {
        for (const stop of stops) stop();
      };
    };
  },
};

const ALL: readonly TournamentStatus[] = ['draft', 'registration', 'running', 'finished', 'cancelled'];

type OrganisedTournaments = { tournaments: readonly Tournament[]; loading: boolean; failed?: boolean };

/** What a company has organised, the newest first. */
export const organisedTournamentsSource: LiveSource<OrganisedTournaments> = {
  start: () => ({ tournaments: [], loading: true }),
  load: async () => {
    const { subscribeCompanyTournaments } = await import('./tournamentService');
    return (companyUid, publish) =>
      subscribeCompanyTournaments(companyUid, ALL, (tournaments) =>
        publish({ tournaments, loading: false, failed: false }),
      );
  },
  failed: { failed: true },
};
