/*
 * Shows what a pool search has brought: a heading with the count, then candidate cards, a skeleton
 * or a hint. The pool object from the screen drives it all; an undefined label means that no
 * search has been made yet, and searching hides the previous rows. When the pool has more, a
 * button below the cards asks for the next batch, and coming near it asks as well.
 */
import { SearchX, UserSearch } from 'lucide-react';
import { useRef } from 'react';
import { ErrorBoundary } from '@/components/core/ErrorBoundary';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { CardGrid } from '@/components/ui/lists/CardGrid';
import { LoadState } from '@/components/ui/lists/LoadState';
import { OfflineNote } from '@/components/ui/lists/OfflineNote';
import { useIntersection } from '@/components/ui/lists/useIntersection';
import { useScrollPlace } from '@/components/ui/lists/useScrollPlace';
import { tx } from '@/i18n/tx';
import type { PoolCandidate } from '@/services/talentPool/poolCandidate';
import { rankDisplayName } from '@/utils/ranks/rankDisplayName';
import { PoolCandidateCard } from './PoolCandidateCard';
import { PoolCardSkeleton } from './PoolCardSkeleton';
import type { PoolSearch } from './usePoolSearch';

type PoolResultsProps = {
  pool: PoolSearch;
  /**
   * Ids of candidates, looked up for each card; the set belongs to the screen.
   */
  invited: ReadonlySet<string>;
  onProfile: (candidate: PoolCandidate) => void;
  onInvite: (candidate: PoolCandidate) => void;
};

const CARD_HEIGHT = 210;

/**
 * The two callbacks travel in actions and reach each card unchanged. Every card has an error
 * boundary of its own, so one that fails to render is replaced by a line of text while the others
 * stay.
 */
export function PoolResults({ pool, invited, ...actions }: PoolResultsProps) {
  // While searching, LoadState is given an empty list with the status loading, so rows of the
  // earlier search do not pass for results of the new one. The count is of loaded rows: 40 rows
  // with more to come read as "40+", and without more as "40".
  const { rows, label, searching } = pool;
  return (
    <section aria-label={label && rankDisplayName(label)} className="mt-7 lg:mt-8">
      {label !== undefined && (
        // Keeps its room during the next search.
        <header className={`mb-4 flex flex-wrap items-baseline gap-x-3 ${searching ? 'invisible' : ''}`}>
          <h2 className="wrap-anywhere text-h3 lg:text-h2">{rankDisplayName(label)}</h2>
          <p role="status" className="text-ink-sub text-sm">
            {tx('{resultsSayisi}{v1} aday bulundu', {
              resultsSayisi: rows.length,
              v1: pool.hasMore ? '+' : '',
            })}
          </p>
        </header>
      )}
      <OfflineNote className="mb-4">{tx('Aday aramak ve davet etmek için bağlantı gerekiyor.')}</OfflineNote>
      <LoadState
        list={{ items: searching ? [] : rows, status: searching ? 'loading' : 'ready' }}
        note={tx('Yükleniyor...')}
        skeleton={
          <div className="card-grid">
            <PoolCardSkeleton cards={6} />
          </div>
        }
        empty={<Nobody hasSearched={label !== undefined} />}
      >
        <CardGrid items={rows} cardHeight={CARD_HEIGHT}>
          {(candidate) => (
            <ErrorBoundary
              key={candidate.id}
              of={[candidate]}
              instead={tx('Bu aday şu anda gösterilemiyor.')}
            >
              <PoolCandidateCard candidate={candidate} isInvited={invited.has(candidate.id)} {...actions} />
            </ErrorBoundary>
          )}
        </CardGrid>
        {pool.hasMore && <More pool={pool} />}
      </LoadState>
    </section>
  );
}

/** Comes by itself before the reader gets here. */
function More({ pool: { rows, loadMorePool, loadingMore } }: { pool: PoolSearch }) {
  // The wrapper is watched instead of the button, and the same element serves to find the scroller
  // that it is measured against.
  const place = useRef<HTMLDivElement>(null);
  const { scroller } = useScrollPlace(place);
  // The bottom margin of 100% stretches the watched area by one full height of the scroller, so
  // loading starts about a screen before the button is visible. Moving out of that area does
  // nothing. The row count is passed as again because a short batch can leave the button near,
  // with no new crossing to report. The argument true sets these calls apart from a press of the
  // button, which passes none.
  useIntersection(place, scroller, (isNear) => isNear && loadMorePool(true), {
    margin: '0px 0px 100% 0px',
    again: rows.length,
  });
  return (
    <div ref={place} className="mt-2 flex justify-center">
      <Button tone="plain" icon={UserSearch} busy={loadingMore} onClick={() => loadMorePool()}>
        {tx('Daha fazla aday göster')}
      </Button>
    </div>
  );
}

/**
 * Tells a search without matches from no search at all: the first suggests another rank or a wider
 * filter, the second explains how to begin.
 */
const Nobody = ({ hasSearched }: { hasSearched: boolean }) =>
  hasSearched ? (
    <EmptyState
      icon={SearchX}
      title={tx('Bu pozisyonda kayıtlı aday bulunamadı')}
      description={tx('Farklı bir rütbe deneyin veya "yalnızca müsait" filtresini kapatın.')}
    />
  ) : (
    <EmptyState
      icon={UserSearch}
      title={tx('Aramaya başlayın')}
      description={tx(
        'Yukarıdan bir pozisyon seçin; havuzdaki denizcileri listeleyip görüşmeye davet edebilirsiniz.',
      )}
    />
  );
