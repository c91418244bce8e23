import { Pencil } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { dateInFigures } from '@/i18n/tarihMetni';
import { tx } from '@/i18n/tx';
import type { SeafarerNote } from '@/services/crew/seafarerNote';
import { readTime } from '@/utils/dates/readTime';

const DAY = { day: '2-digit', month: '2-digit', year: 'numeric' } as const;

type NoteCardProps = {
  note: SeafarerNote;
  /** Who wrote it, in the reader's words. */
  author?: string;
  isOwn?: boolean;
  onEdit?: () => void;
};

export function NoteCard({ note: { note, updatedAt }, author, isOwn, onEdit }: NoteCardProps) {
  const time = readTime(updatedAt);
  return (
    <article
      className={`rounded-2xl border p-4 text-sm ${isOwn ? 'border-accent-line bg-accent-soft' : 'border-transparent bg-surface-hover'}`}
    >
      <p className="flex items-baseline gap-2 text-caption">
        <b className="min-w-0 flex-1 truncate font-bold text-ink">{author}</b>
        {time !== null && (
          <span className="font-normal text-ink-sub tabular-nums">{dateInFigures(new Date(time), DAY)}</span>
        )}
      </p>
      <p className="mt-1.5 whitespace-pre-line wrap-anywhere">{note}</p>
      {onEdit && (
        <Button
          size="sm"
          tone="quiet"
          icon={Pencil}
          className="-mb-1.5 -ml-3.5 mt-1 text-accent-ink!"
          onClick={onEdit}
        >
          {tx('Düzenle')}
        </Button>
      )}
    </article>
  );
}
