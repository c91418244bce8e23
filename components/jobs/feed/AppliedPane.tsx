/*
 * Shows the seafarer's own applications in a list that can be pulled to refresh. The applications
 * come from the candidate data, while the posts they belong to are looked up in the job feed, so
 * two sources meet here. `LoadState` receives the load state together with the sorted items and
 * has the skeleton, failure text and empty state at hand.
 */
import { CircleAlert } from 'lucide-react';
import { useCallback, useMemo, useRef } from 'react';
import { useApplications } from '@/components/core/CandidateDataProvider';
import { useAuthData } from '@/components/core/useAuth';
import { ApplicationList } from '@/components/jobs/applications/ApplicationList';
import { useOpenJob } from '@/components/jobs/useOpenJob';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { OfflineNote } from '@/components/ui/lists/OfflineNote';
import type { JobFeed } from '@/services/jobs/JobFeed';
import { ListArea } from './ListArea';
import { sortByUrgency } from './sortByUrgency';
import { useFeedState } from './useJobFeed';

export type AppliedPaneProps = { feed: JobFeed; onShowFeed: () => void };

export function AppliedPane({ feed, onShowFeed }: AppliedPaneProps) {
  const { userData } = useAuthData();
  const applications = useApplications();
  // Sorted again only when the items change; `LoadState` and `ApplicationList` get this same
  // array.
  const sorted = useMemo(() => sortByUrgency(applications.items), [applications.items]);
  // `refreshing` belongs to the feed, as does `onRefresh` below: pulling the list renews the
  // posts.
  const { jobs, refreshing } = useFeedState(feed);
  // Another function for other posts, or the cards would not look again.
  const findJob = useCallback((jobId: string) => jobs.find(({ id }) => id === jobId), [jobs]);
  // Opening goes through the feed's own `find`, whereas the cards use `findJob`, whose identity
  // changes with `jobs`.
  const openJob = useOpenJob(feed.find);
  const scroller = useRef<HTMLDivElement>(null);
  return (
    <ListArea scroller={scroller} refreshing={refreshing} onRefresh={feed.refresh}>
      <LoadState
        list={{ ...applications, items: sorted }}
        failure="Başvurular yüklenemedi."
        skeleton={<ListSkeleton />}
        empty={
          <EmptyState
            drawing={<IconTile icon={CircleAlert} size="lg" round />}
            title="Henüz Başvuru Yapmadınız"
            description="İş ilanlarına göz atarak kariyerinize uygun fırsatları değerlendirebilirsiniz."
            action={<Button onClick={onShowFeed}>İş İlanlarına Git</Button>}
          />
        }
      >
        <OfflineNote className="mb-4">Şirketlere yanıt vermek için bağlantı gerekiyor.</OfflineNote>
        <ApplicationList applications={sorted} user={userData} findJob={findJob} onJobClick={openJob} />
      </LoadState>
    </ListArea>
  );
}
