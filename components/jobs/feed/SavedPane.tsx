import { Bookmark } from 'lucide-react';
import { useRef } from 'react';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import type { JobFeed } from '@/services/jobs/JobFeed';
import { JobCards } from './JobCards';
import { ListArea } from './ListArea';
import { useFeedState } from './useJobFeed';
import { useSavedJobs } from './useSavedJobs';

type SavedPaneProps = { feed: JobFeed; onShowFeed: () => void };

export function SavedPane({ feed, onShowFeed }: SavedPaneProps) {
  const { refreshing } = useFeedState(feed);
  const { jobs, isWaiting } = useSavedJobs(feed);
  const scroller = useRef<HTMLDivElement>(null);
  return (
    <ListArea scroller={scroller} refreshing={refreshing} onRefresh={feed.refresh}>
      {jobs.length > 0 || isWaiting ? (
        <JobCards scroller={scroller} jobs={jobs} feed={feed} saved />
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
