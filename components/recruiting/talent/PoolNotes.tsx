import { useEffect, useState } from 'react';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { NoteCard } from '@/components/crew/notes/NoteCard';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import type { SeafarerNote } from '@/services/crew/seafarerNote';
import { readNotesOn } from '@/services/talentPool/poolReads';

/** What has been read, by seafarer. */
export type NotesMemory = Map<string, readonly SeafarerNote[]>;

type PoolNotesProps = { seafarerUid: string; memory: NotesMemory };

/** What companies have told one another of a seafarer, to read. Give it the seafarer as its `key`. */
export function PoolNotes({ seafarerUid, memory }: PoolNotesProps) {
  const companyUid = useCompanyUid();
  const [notes, setNotes] = useState(() => memory.get(seafarerUid));
  useEffect(() => {
    if (memory.has(seafarerUid)) return;
    readNotesOn(seafarerUid).then(
      (read) => {
        memory.set(seafarerUid, read);
        setNotes(read);
      },
      () => setNotes([]), // the next opening reads again
    );
  }, [seafarerUid, memory]);

  if (!notes) return <Spinner className="size-6 text-accent-ink" label={tx('Yükleniyor...')} />;
  const written = notes.filter(({ note }) => note);
  if (written.length === 0)
    return <p className="text-ink-sub text-sm">{tx('Bu aday için kayıtlı not yok.')}</p>;
  return (
    <div className="space-y-2.5">
      {written.map((note) => {
        const isOwn = note.companyUid === companyUid;
        const author = isOwn ? tx('Sizin notunuz') : note.companyName || tx('Başka şirket');
        return <NoteCard key={note.id} note={note} isOwn={isOwn} author={author} />;
      })}
    </div>
  );
}
