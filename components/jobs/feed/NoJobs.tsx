/*
 * Picks one message for a feed without posts. The checks run in a fixed order because their states
 * can overlap: failure, search, own-rank filter, then a plain notice.
 */
import { Search } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { LoadFailed } from '@/components/ui/lists/LoadFailed';
import type { JobFeedView } from './useJobFeed';

type NoJobsProps = { view: JobFeedView; onShowAll: () => void };

/** Why the feed is empty, and the way on. */
export function NoJobs({ view, onShowAll }: NoJobsProps) {
  const { failed, moreFailed, refreshing, refresh, loadMore, search, settings } = view;
  // Retry repeats the step that failed: refresh if failed is set, even when moreFailed is too,
  // otherwise loadMore.
  if (failed || moreFailed)
    return (
      <LoadFailed title="İlanlar yüklenemedi." busy={refreshing} onRetry={failed ? refresh : loadMore} />
    );
  const glass = <IconTile icon={Search} size="lg" round />;
  // Comes before suitsMe because toQueryFilter leaves the own rank out of a search, so the profile
  // would be the wrong reason to give.
  if (search !== null)
    return (
      <EmptyState
        drawing={glass}
        title={`"${search}" için ilan bulunamadı.`}
        description="Farklı bir pozisyon, firma veya gemi adı deneyin."
      />
    );
  if (settings.suitsMe)
    return (
      <EmptyState
        drawing={glass}
        title="Şu an profiline tam uyan ilan bulunamadı."
        action={<Button onClick={onShowAll}>Tüm İlanları Gör</Button>}
      />
    );
  return <EmptyState drawing={glass} title="İlan bulunamadı." />;
}
