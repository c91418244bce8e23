/*
 * Lists the tournaments a company organises, in a group of current and a group of past ones. The
 * inner component subscribes with the company's uid and hands the whole list state to LoadState,
 * together with a skeleton and a card for the empty case. Pressing a tournament pushes its page on
 * the router.
 */
import { Plus, Trophy } from 'lucide-react';
import { DashedCard } from '@/components/chess/lobby/DashedCard';
import { TournamentCard } from '@/components/chess/TournamentCard';
import { CompanyScreen, useCompanyUid } from '@/components/core/CompanyScreen';
import { Bones } from '@/components/ui/Bones';
import { Button } from '@/components/ui/Button';
import { LoadState } from '@/components/ui/lists/LoadState';
import { Page } from '@/components/ui/Page';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { tx } from '@/i18n/tx';
import { useHead, useRouter } from '@/router';
import { useLive } from '@/services/backend/useLive';
import type { Tournament } from '@/services/chess/tournament';
import { organisedTournamentsSource } from '@/services/chess/tournamentFeeds';

/**
 * The list is a component of its own so that useCompanyUid is called beneath CompanyScreen and not
 * beside it.
 */
export const CompanyTournamentsScreen = () => (
  <CompanyScreen>
    <CompanyTournaments />
  </CompanyScreen>
);

/**
 * Both groups are cut with this one test, so a tournament lands in exactly one of them; a status
 * other than these two counts as current.
 */
const isPast = ({ status }: Tournament) => status === 'finished' || status === 'cancelled';

function CompanyTournaments() {
  const list = useLive(organisedTournamentsSource, useCompanyUid());
  const { items: tournaments } = list;
  useHead({ title: `${tx('Satranç Turnuvaları')} - Keldo` });
  return (
    <Page
      title={tx('Satranç Turnuvaları')}
      back="/(company)"
      actions={
        <Button
          tone="accent"
          icon={Plus}
          href="/chess/tournament/create"
          className="max-sm:w-[calc(100vw-40px)]"
        >
          {tx('Yeni Turnuva Kur')}
        </Button>
      }
    >
      <LoadState
        list={list}
        skeleton={
          <div className="card-grid mt-8">
            <Bones count={6} className="h-36 rounded-card" />
          </div>
        }
        empty={<NoTournaments />}
      >
        <Group title={tx('AKTİF')} tournaments={tournaments.filter((one) => !isPast(one))} />
        <Group title={tx('GEÇMİŞ')} tournaments={tournaments.filter(isPast)} />
      </LoadState>
    </Page>
  );
}

/**
 * Without tournaments the heading goes too, so a company with only past ones sees no bare "AKTİF".
 */
function Group({ title, tournaments }: { title: string; tournaments: readonly Tournament[] }) {
  // Has to stand before the early return, because React needs the same hooks in the same order on
  // every render.
  const router = useRouter();
  if (tournaments.length === 0) return null;
  return (
    <section className="not-first:mt-8">
      <SectionHeader size="sm" title={title} />
      <div className="card-grid">
        {tournaments.map((tournament) => (
          <TournamentCard
            key={tournament.id}
            tournament={tournament}
            onPress={() => router.push(`/chess/tournament/${tournament.id}`)}
          />
        ))}
      </div>
    </section>
  );
}

/**
 * The text holds a line break, which shows only because of whitespace-pre-line.
 */
const NoTournaments = () => (
  <DashedCard icon={Trophy}>
    <span className="whitespace-pre-line">
      {tx(
        'Henüz turnuva düzenlemediniz.\nGemi içi, filo, şirket geneli veya tüm şirketlere açık satranç turnuvası kurup personelinize ödül verebilirsiniz.',
      )}
    </span>
  </DashedCard>
);
