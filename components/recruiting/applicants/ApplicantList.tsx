import { Users } from 'lucide-react';
import { Avatar } from '@/components/ui/Avatar';
import { EmptyState } from '@/components/ui/EmptyState';
import { ListRow } from '@/components/ui/ListRow';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { LongList } from '@/components/ui/lists/LongList';
import { tx } from '@/i18n/tx';
import type { Applicant } from '@/services/applications/applicant';

type ApplicantListProps = {
  applicants: readonly Applicant[];
  loading: boolean;
  chosen?: Applicant;
  onOpen: (id: string) => void;
};

export const ApplicantList = ({ applicants, loading, chosen, onOpen }: ApplicantListProps) => (
  <div className="px-2 pb-4">
    <LoadState
      isEmpty={applicants.length === 0}
      loading={loading}
      skeleton={<ListSkeleton rows={8} />}
      empty={
        <EmptyState
          icon={Users}
          title={tx('Henüz başvuru yok')}
          description={tx('İlan yayınlandığında başvurular burada görünecek.')}
        />
      }
    >
      <LongList items={applicants} height={78} kept={chosen ? applicants.indexOf(chosen) : -1} follow>
        {(applicant) => (
          <div key={applicant.application.id} className="pb-1">
            <ListRow
              picture={
                <Avatar name={applicant.name} photoURL={applicant.account.photoURL} size="row" quiet />
              }
              title={applicant.name || tx('İsimsiz')}
              subtitle={tx(applicant.position)}
              selected={applicant === chosen}
              onClick={() => onOpen(applicant.application.id)}
            />
          </div>
        )}
      </LongList>
    </LoadState>
  </div>
);
