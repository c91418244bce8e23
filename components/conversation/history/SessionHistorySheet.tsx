/*
 * Lists earlier conversations in a sheet and marks the open one. LoadState stands between the
 * loaded list and the rows, with a skeleton and a text for an empty list handed to it. Choosing a
 * row reports its id and closes the sheet; deleting reports the id and leaves the sheet open. The
 * list itself belongs to the owner, so a deleted row goes only when new sessions come in.
 */
import { MessageCircle, Trash2 } from 'lucide-react';
import { IconButton } from '@/components/ui/IconButton';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { PressLayer } from '@/components/ui/PressLayer';
import { dateInFigures } from '@/i18n/tarihMetni';
import { tx } from '@/i18n/tx';
import type { AiChatSession } from '@/services/career/aiChat';
import { readTime } from '@/utils/dates/readTime';
import type { LoadedList } from '@/utils/loading';

export type SessionHistorySheetProps = OverlayProps & {
  /** Newest first. */
  sessions: LoadedList<AiChatSession>;
  /**
   * With null no row is marked, since no id equals it.
   */
  currentSessionId: string | null;
  onSelect: (id: string) => void;
  onDelete: (id: string) => void;
};

/**
 * "as const" keeps each value the literal "2-digit"; without it they would widen to string, which
 * date format options do not accept.
 */
const DATE = {
  day: '2-digit',
  month: '2-digit',
  year: '2-digit',
  hour: '2-digit',
  minute: '2-digit',
} as const;

/** An account's conversations with its assistant, to go on with or to delete. */
export default function SessionHistorySheet({
  sessions,
  currentSessionId,
  onSelect,
  onDelete,
  ...overlay
}: SessionHistorySheetProps) {
  return (
    <Sheet
      {...overlay}
      title={tx('Sohbet Geçmişi')}
      detail={tx('Geçmiş sohbetlerinizi yönetin ve geçiş yapın')}
      height="max-h-[80%]"
    >
      <LoadState
        list={sessions}
        skeleton={<ListSkeleton />}
        empty={<p className="py-10 text-center text-ink-sub text-sm">{tx('Geçmiş sohbet bulunamadı.')}</p>}
      >
        <ul className="space-y-2">
          {sessions.items.map((session) => (
            <SessionRow
              key={session.id}
              session={session}
              isOpen={session.id === currentSessionId}
              onSelect={() => {
                onSelect(session.id);
                // Closing comes from the overlay props, which also go to the sheet whole, so
                // choosing and dismissing end in the same call.
                overlay.onClose();
              }}
              onDelete={() => onDelete(session.id)}
            />
          ))}
        </ul>
      </LoadState>
    </Sheet>
  );
}

type SessionRowProps = {
  session: AiChatSession;
  isOpen: boolean;
  onSelect: () => void;
  onDelete: () => void;
};

function SessionRow({ session: { title, lastUpdatedAt }, isOpen, onSelect, onDelete }: SessionRowProps) {
  // An empty title falls back too, not only a missing one. The same name is shown and read out for
  // both the row and its delete button, so a screen reader can tell the buttons apart.
  const name = title || tx('Yeni Sohbet');
  // Null leaves the date line out. The check is against null itself, so a time of 0 would still be
  // shown.
  const time = readTime(lastUpdatedAt);
  // The press layer is a sibling of the delete button, not its parent, so a press on delete does
  // not bubble into choosing the row. For other rows aria-current is undefined, which leaves the
  // attribute out.
  return (
    <li
      className={`relative flex min-h-15 items-center gap-3 rounded-2xl border py-2 pr-2 pl-3.5 ${isOpen ? 'border-blue-600 bg-blue-50 dark:bg-blue-500/10' : 'border-line hover:bg-surface-hover'}`}
    >
      <PressLayer aria-label={name} aria-current={isOpen || undefined} onClick={onSelect} />
      <MessageCircle aria-hidden className="size-5 shrink-0 text-ink-sub" />
      <span className="min-w-0 flex-1">
        <span className="block truncate font-semibold text-[14.5px]/5">{name}</span>
        {time !== null && (
          <span className="block text-[12.5px]/4.5 text-ink-sub tabular-nums">
            {dateInFigures(new Date(time), DATE)}
          </span>
        )}
      </span>
      <IconButton icon={Trash2} label={tx('Sil: {ad}', { ad: name })} tone="danger" onClick={onDelete} />
    </li>
  );
}
