/*
 * Lists the applications it is given as a grid of cards, with a skeleton and an empty state handed
 * to LoadState. The applications come from the parent, while the company's jobs are read here only
 * to find the rank that each post seeks. A click on a card goes straight to the parent's onOpen.
 */
import { useMemo } from 'react';
import { useCompanyJobs } from '@/components/core/CompanyDataProvider';
import { EmptyState } from '@/components/ui/EmptyState';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { CardGrid } from '@/components/ui/lists/CardGrid';
import { LoadState } from '@/components/ui/lists/LoadState';
import { tx } from '@/i18n/tx';
import type { Application } from '@/services/applications/application';
import type { LoadedList } from '@/utils/loading';
import { Emoji } from './Emoji';
import { HandshakeCard } from './HandshakeCard';

export type HandshakesTabProps = {
  handshakes: LoadedList<Application>;
  onOpen: (application: Application) => void;
};

/**
 * Tells CardGrid how high one card is, so it has to be kept in step with the layout of
 * HandshakeCard.
 */
const CARD_HEIGHT = 236;

/** All interviews that are under way, across the posts. */
export default function HandshakesTab({ handshakes, onOpen }: HandshakesTabProps) {
  const { items: jobs } = useCompanyJobs();
  // Indexed by job id so that each card looks up its rank without a search through the jobs. An
  // application whose job is not in the list gets undefined, and its card then falls back on its
  // own position or job title.
  const ranks = useMemo(() => new Map(jobs.map(({ id, position }) => [id, position])), [jobs]);
  return (
    <LoadState
      list={handshakes}
      skeleton={<ListSkeleton rows={4} />}
      empty={
        <EmptyState
          drawing={<Emoji>🤝</Emoji>}
          title={tx('Görüşme teklifi yok')}
          description={tx('Adaylara görüşme talebi gönderdiğinizde burada görünür.')}
        />
      }
    >
      <CardGrid items={handshakes.items} cardHeight={CARD_HEIGHT}>
        {(application) => (
          <HandshakeCard
            key={application.id}
            application={application}
            rank={ranks.get(application.jobId ?? '')}
            onOpen={onOpen}
          />
        )}
      </CardGrid>
    </LoadState>
  );
}
