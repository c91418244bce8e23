import { Bookmark } from 'lucide-react';
import { useRef } from 'react';
import { useCandidateData } from '@/components/core/CandidateDataProvider';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { LoadFailed } from '@/components/ui/lists/LoadFailed';
import { OfflineNote } from '@/components/ui/lists/OfflineNote';
import { useOnline } from '@/components/ui/lists/useOnline';
import type { JobFeed } from '@/services/jobs/JobFeed';
import { JobCards } from './JobCards';
import { ListArea } from './ListArea';
import { useFeedState } from './useJobFeed';
import { useSavedJobs } from './useSavedJobs';

type SavedPaneProps = { feed: JobFeed; onShowFeed: () => void };

export function SavedPane({ feed, onShowFeed }: SavedPaneProps) {
  const { refreshing } = useFeedState(feed);
  const { jobs, isWaiting } = useSavedJobs(feed);
  const { savedJobIds } = useCandidateData();
  const isOnline = useOnline();
  const scroller = useRef<HTMLDivElement>(null);
  return (
    <ListArea scroller={scroller} refreshing={refreshing} onRefresh={feed.refresh}>
      {jobs.length > 0 || isWaiting ? (
        <>
          {jobs.length < savedJobIds.length && (
            <OfflineNote className="mb-4">Diğer favorileriniz için bağlantı gerekiyor.</OfflineNote>
          )}
          <JobCards jobs={jobs} feed={feed} saved />
        </>
      ) : savedJobIds.length > 0 && !isOnline ? (
        <LoadFailed busy={refreshing} onRetry={feed.refresh} />
      ) : (
        <EmptyState
          drawing={<IconTile icon={Bookmark} tone="warn" size="lg" round />}
          title="Favori İlan Yok"
          description="Beğendiğin ilanları kaydet, burada kolayca bul."
          action={<Button onClick={onShowFeed}>İlanlara Göz At</Button>}
        />
      )}
    </ListArea>
  );
}
