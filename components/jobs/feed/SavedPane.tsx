/*
 * Shows the saved posts. useSavedJobs supplies the list with the help of the shared feed, and
 * LoadState is given a skeleton, a failure text and an empty notice to stand in for the cards.
 */
import { Bookmark } from 'lucide-react';
import { useRef } from 'react';
import { useSavedJobIds } from '@/components/core/CandidateDataProvider';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { LoadState } from '@/components/ui/lists/LoadState';
import { OfflineNote } from '@/components/ui/lists/OfflineNote';
import type { JobFeed } from '@/services/jobs/JobFeed';
import { JobCards } from './JobCards';
import { ListArea } from './ListArea';
import { useFeedState } from './useJobFeed';
import { useSavedJobs } from './useSavedJobs';

export type SavedPaneProps = { feed: JobFeed; onShowFeed: () => void };

export function SavedPane({ feed, onShowFeed }: SavedPaneProps) {
  const { refreshing } = useFeedState(feed);
  const saved = useSavedJobs(feed);
  // There may be more ids than posts at hand: with 5 ids and 3 posts, the note about the
  // connection stands above the 3 cards.
  const { items: savedJobIds } = useSavedJobIds();
  const scroller = useRef<HTMLDivElement>(null);
  const refresh = () => {
    // Neither reload is awaited; the pull indicator follows the feed's refreshing alone.
    void feed.refresh();
    // The list may come without a reload, and then a pull refreshes just the feed.
    saved.reload?.();
  };
  return (
    <ListArea scroller={scroller} refreshing={refreshing} onRefresh={refresh}>
      <LoadState
        list={saved}
        failure="İlanlar yüklenemedi."
        skeleton={<JobCards jobs={[]} feed={feed} />}
        empty={
          <EmptyState
            drawing={<IconTile icon={Bookmark} tone="warn" size="lg" round />}
            title="Favori İlan Yok"
            description="Beğendiğin ilanları kaydet, burada kolayca bul."
            action={<Button onClick={onShowFeed}>İlanlara Göz At</Button>}
          />
        }
      >
        {saved.items.length < savedJobIds.length && (
          <OfflineNote className="mb-4">Diğer favorileriniz için bağlantı gerekiyor.</OfflineNote>
        )}
        <JobCards jobs={saved.items} feed={feed} saved />
      </LoadState>
    </ListArea>
  );
}
