import { EmptyState } from '@/components/ui/EmptyState';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { tx } from '@/i18n/tx';
import type { Application } from '@/services/applications/application';
import type { Handshakes } from '@/services/applications/companyHandshakes';
import { HandshakeCard } from './HandshakeCard';

type HandshakesTabProps = Handshakes & { onOpen: (application: Application) => void };

/** All interviews that are under way, across the posts. */
export const HandshakesTab = ({ handshakes, loading, onOpen }: HandshakesTabProps) => (
  <LoadState
    isEmpty={handshakes.length === 0}
    loading={loading}
    skeleton={<ListSkeleton rows={4} />}
    empty={
      <EmptyState
        drawing={<Emoji>🤝</Emoji>}
        title={tx('Görüşme teklifi yok')}
        description={tx('Adaylara görüşme talebi gönderdiğinizde burada görünür.')}
      />
    }
  >
    <div className="grid gap-3 md:grid-cols-2 lg:grid-cols-3">
      {handshakes.map((application) => (
        <HandshakeCard key={application.id} application={application} onOpen={onOpen} />
      ))}
    </div>
  </LoadState>
);

export const Emoji = ({ children }: { children: string }) => (
  <span aria-hidden className="text-[64px]/none">
    {children}
  </span>
);
