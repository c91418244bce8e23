import { Plus, Trophy } from 'lucide-react';
import { TournamentCard } from '@/components/chess/TournamentCard';
import { CompanyScreen, useCompanyUid } from '@/components/core/CompanyScreen';
import { Button } from '@/components/ui/Button';
import { LoadState } from '@/components/ui/lists/LoadState';
import { Page } from '@/components/ui/Page';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import { useHead, useRouter } from '@/router';
import type { Tournament } from '@/services/chess/tournament';
import { companyTournamentsSource } from '@/services/chess/tournamentFeeds';
import { useLive } from '@/services/liveData/useLive';

export const CompanyTournamentsScreen = () => (
  <CompanyScreen>
    <CompanyTournaments />
  </CompanyScreen>
);

const isPast = ({ status }: Tournament) => status === 'finished' || status === 'cancelled';

function CompanyTournaments() {
  const { tournaments, loading, failed } = useLive(companyTournamentsSource, useCompanyUid());
  useHead({ title: `${tx('Satranç Turnuvaları')} - Keldo` });
  return (
    <Page title={tx('Satranç Turnuvaları')} back="/(company)">
      <Button
        size="lg"
        tone="accent"
        icon={Plus}
        href="/chess/tournament/create"
        className="w-full sm:w-auto"
      >
        {tx('Yeni Turnuva Kur')}
      </Button>
      <div className="mt-6">
        <LoadState
          isEmpty={tournaments.length === 0}
          loading={loading}
          failed={failed}
          skeleton={<Spinner className="mx-auto my-16 size-9 text-accent-ink" />}
          empty={<NoTournaments />}
        >
          <Group title={tx('AKTİF')} tournaments={tournaments.filter((one) => !isPast(one))} />
          <Group title={tx('GEÇMİŞ')} tournaments={tournaments.filter(isPast)} />
        </LoadState>
      </div>
    </Page>
  );
}

function Group({ title, tournaments }: { title: string; tournaments: readonly Tournament[] }) {
  const router = useRouter();
  if (tournaments.length === 0) return null;
  return (
    <section className="not-first:mt-8">
      <SectionHeader size="sm" title={title} />
      <div className="grid gap-4 md:grid-cols-2 xl:grid-cols-3">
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

const NoTournaments = () => (
  <div className="grid justify-items-center gap-3 rounded-card border border-line-strong border-dashed px-6 py-12 text-center text-ink-sub text-sm">
    <Trophy aria-hidden strokeWidth={1.5} className="size-10" />
    <p className="max-w-120 whitespace-pre-line text-balance">
      {tx(
        'Henüz turnuva düzenlemediniz.\nGemi içi, filo, şirket geneli veya tüm şirketlere açık satranç turnuvası kurup personelinize ödül verebilirsiniz.',
      )}
    </p>
  </div>
);
