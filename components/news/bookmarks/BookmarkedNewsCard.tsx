import { Trash2 } from 'lucide-react';
import { CategoryPill } from '@/components/news/CategoryPill';
import { Card } from '@/components/ui/Card';
import { IconButton } from '@/components/ui/IconButton';
import type { NewsBookmark } from '@/services/news/newsBookmark';
import { decodeEntities } from '@/utils/text/decodeEntities';

type BookmarkedNewsCardProps = {
  bookmark: NewsBookmark;
  busy: boolean;
  onRemove: (newsId: string) => void;
};

export function BookmarkedNewsCard({ bookmark, busy, onRemove }: BookmarkedNewsCardProps) {
  const title = decodeEntities(bookmark.title ?? '');
  return (
    <div className="pb-3">
      <Card
        as="article"
        padding="tight"
        href={`/news/${encodeURIComponent(bookmark.id)}`}
        label={title}
        className="flex items-center gap-3"
      >
        <div className="min-w-0 flex-1">
          <CategoryPill category={bookmark.category} />
          <h2 className="mt-2 line-clamp-2 text-pretty font-semibold text-[15px]/5">{title}</h2>
          <p className="mt-1.5 truncate text-caption text-ink-sub">{bookmark.source}</p>
        </div>
        <IconButton
          icon={Trash2}
          label="Kaydı sil"
          aria-description={title}
          busy={busy}
          onClick={() => onRemove(bookmark.id)}
        />
      </Card>
    </div>
  );
}
