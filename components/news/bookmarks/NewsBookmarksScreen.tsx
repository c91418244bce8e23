import { Bookmark, Heart } from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import { Bones } from '@/components/ui/Bones';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { LoadState } from '@/components/ui/lists/LoadState';
import { LongList } from '@/components/ui/lists/LongList';
import { Page } from '@/components/ui/Page';
import { useHead } from '@/router';
import { BookmarkedNewsCard } from './BookmarkedNewsCard';
import { useNewsBookmarks } from './useNewsBookmarks';

const ROW = 120;

/** What the reader keeps for later, the newest first. */
export function NewsBookmarksScreen() {
  useHead({ title: 'Kaydedilenler - Keldo' });
  const { bookmarks, toggleBookmark, togglingId } = useNewsBookmarks();
  return (
    <Page
      wash
      width="text"
      title="Kaydedilenler"
      icon={Bookmark}
      back="/news"
      actions={bookmarks.items.length > 0 && <Badge tone="blue">{bookmarks.items.length}</Badge>}
    >
      <LoadState
        list={bookmarks}
        skeleton={
          <div className="space-y-3">
            <Bones count={4} className="h-28 rounded-card!" />
          </div>
        }
        empty={
          <EmptyState
            drawing={<IconTile icon={Heart} size="lg" round />}
            title="Henüz Kaydedilmedi"
            description="İlginizi çeken haberleri kaydetmek için detay ekranındaki kalp butonuna dokunun."
          />
        }
      >
        <LongList items={bookmarks.items} height={ROW}>
          {(bookmark) => (
            <BookmarkedNewsCard
              key={bookmark.id}
              bookmark={bookmark}
              busy={togglingId === bookmark.id}
              onRemove={toggleBookmark}
            />
          )}
        </LongList>
      </LoadState>
    </Page>
  );
}
