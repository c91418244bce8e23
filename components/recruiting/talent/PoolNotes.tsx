/*
 * Shows the notes on one seafarer as a live list, leaving out entries without text and telling the
 * reader's own company's notes from those of others.
 */
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { NoteCard } from '@/components/crew/notes/NoteCard';
import { LoadState } from '@/components/ui/lists/LoadState';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import { useLive } from '@/services/backend/useLive';
import { seafarerNotesSource } from '@/services/crew/seafarerNotes';

/** What companies have told one another of a seafarer, to read. */
export function PoolNotes({ seafarerUid }: { seafarerUid: string }) {
  const companyUid = useCompanyUid();
  const list = useLive(seafarerNotesSource, seafarerUid);
  // Filtered before LoadState sees the list, so a seafarer whose entries all lack text counts as
  // having no notes.
  const written = list.items.filter(({ note }) => note);
  return (
    <LoadState
      list={{ ...list, items: written }}
      skeleton={<Spinner className="size-6 text-accent-ink" />}
      empty={<p className="text-ink-sub text-sm">{tx('Bu aday için kayıtlı not yok.')}</p>}
    >
      <div className="space-y-2.5">
        {written.map((note) => {
          // Ownership is judged by company, so a note by a colleague in the same company is also
          // shown as one's own.
          const isOwn = note.companyUid === companyUid;
          const author = isOwn ? tx('Sizin notunuz') : note.companyName || tx('Başka şirket');
          return <NoteCard key={note.id} note={note} isOwn={isOwn} author={author} />;
        })}
      </div>
    </LoadState>
  );
}
