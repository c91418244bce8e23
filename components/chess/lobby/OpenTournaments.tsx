import { Trophy } from 'lucide-react';
import { TournamentCard } from '@/components/chess/TournamentCard';
import { useRouter } from '@/router';
import { companyTournamentsSource } from '@/services/chess/chessLobby';
import type { Tournament } from '@/services/chess/tournament';
import { useLive } from '@/services/liveData/useLive';
import { DashedCard } from './DashedCard';
import { LobbySection } from './LobbySection';
import { shownTournaments } from './lobbyLists';
import { useWorkplace } from './useWorkplace';

type OpenTournamentsProps = {
  uid: string;
  /** Null until they are known. */
  globalTournaments: readonly Tournament[] | null;
};

export function OpenTournaments({ uid, globalTournaments }: OpenTournamentsProps) {
  const router = useRouter();
  const { companyUid, vessel } = useWorkplace(uid);
  const { companyTournaments } = useLive(companyTournamentsSource, companyUid);
  const shown = shownTournaments(companyTournaments ?? [], globalTournaments ?? [], vessel);
  const isKnown = companyTournaments !== null && globalTournaments !== null;
  return (
    <LobbySection title="TURNUVALAR">
      {isKnown && shown.length === 0 && (
        <DashedCard icon={Trophy} title="Şu an açık turnuva yok.">
          Şirketin turnuva başlattığında burada görünecek ve bildirim alacaksın.
        </DashedCard>
      )}
      <ul aria-busy={!isKnown} className="grid gap-3 aria-busy:min-h-33 xl:grid-cols-2 xl:gap-4">
        {shown.map((tournament) => (
          <li key={tournament.id} className="grid min-w-0">
            <TournamentCard
              tournament={tournament}
              onPress={() => router.push(`/chess/tournament/${tournament.id}`)}
            />
          </li>
        ))}
      </ul>
    </LobbySection>
  );
}
