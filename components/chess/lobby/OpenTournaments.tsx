/*
 * Shows the tournaments from two live sources, those of the user's company and the global ones.
 * The workplace supplies the company to ask for and the vessel that decides which ship tournaments
 * are shown. Both lists are merged into one, and that one feeds the cards as well as the load
 * state. A press on a card leads to the page of its tournament.
 */
import { Trophy } from 'lucide-react';
import { TournamentCard } from '@/components/chess/TournamentCard';
import { Bones } from '@/components/ui/Bones';
import { LoadState } from '@/components/ui/lists/LoadState';
import { useRouter } from '@/router';
import { useLive } from '@/services/backend/useLive';
import { companyTournamentsSource, globalTournamentsSource } from '@/services/chess/chessLobby';
import { joinLists } from '@/utils/loading';
import { DashedCard } from './DashedCard';
import { LobbySection } from './LobbySection';
import { shownTournaments } from './lobbyLists';
import { useWorkplace } from './useWorkplace';

export function OpenTournaments({ uid }: { uid: string }) {
  const router = useRouter();
  const { companyUid, vessel } = useWorkplace(uid);
  const own = useLive(companyTournamentsSource, companyUid);
  const all = useLive(globalTournamentsSource, uid);
  // A tournament found in both lists is shown once, at its place among the company's. With the
  // company's here, there and all, the global other and all, and a vessel that matches only here,
  // the result is here, all, other.
  const shown = shownTournaments(own.items, all.items, vessel);
  // The load state is joined from both sources, but the items are the filtered ones, so that
  // emptiness is judged by what this user may see and not by what was loaded.
  return (
    <LobbySection title="TURNUVALAR">
      <LoadState
        list={{ ...joinLists([own, all]), items: shown }}
        failure="Turnuvalar yüklenemedi."
        skeleton={
          <div className="grid gap-3 xl:grid-cols-2 xl:gap-4">
            <Bones count={2} className="h-33 rounded-card" />
          </div>
        }
        empty={
          <DashedCard icon={Trophy} title="Şu an açık turnuva yok.">
            Şirketin turnuva başlattığında burada görünecek ve bildirim alacaksın.
          </DashedCard>
        }
      >
        <ul className="grid gap-3 xl:grid-cols-2 xl:gap-4">
          {shown.map((tournament) => (
            <li key={tournament.id} className="grid min-w-0">
              <TournamentCard
                tournament={tournament}
                onPress={() => router.push(`/chess/tournament/${tournament.id}`)}
              />
            </li>
          ))}
        </ul>
      </LoadState>
    </LobbySection>
  );
}
