import { Pencil } from 'lucide-react';
import { type FormEvent, useEffect, useRef, useState } from 'react';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useBusy } from '@/components/core/useBusy';
import { useCompanyIdentity } from '@/components/core/useCompanyIdentity';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { TextArea } from '@/components/ui/TextArea';
import { tx } from '@/i18n/tx';
import { yerelKod } from '@/i18n/yerelKod';
import type { SeafarerNote } from '@/services/crew/seafarerNote';
import { saveSeafarerNote, seafarerNotesSource } from '@/services/crew/seafarerNotes';
import { useLive } from '@/services/liveData/useLive';
import { readTime } from '@/utils/dates/readTime';

type CompanyNotesProps = {
  seafarerUid: string;
  /** Why the company cannot write one yet. */
  closed?: string;
  className?: string;
};

/** What companies tell one another of a seafarer. Give it the seafarer as its `key` where that may change. */
export function CompanyNotes({ seafarerUid, closed, className = '' }: CompanyNotesProps) {
  const companyUid = useCompanyUid();
  const { notes } = useLive(seafarerNotesSource, seafarerUid);
  const [isEditing, setEditing] = useState(false);
  const own = notes.find((note) => note.companyUid === companyUid);
  const others = notes.filter((note) => note !== own);
  const isOpen = closed === undefined;
  return (
    <section className={className}>
      <h3 className="mb-3 flex flex-wrap items-center gap-2 font-bold text-[15px]/5">
        {tx('🔒 Şirket Notları')}
        <Badge tone="gold" tag>
          {tx('ADAYA GÖRÜNMEZ')}
        </Badge>
      </h3>
      <div className="space-y-2.5">
        {others.map((note) => (
          <NoteCard key={note.id} note={note} />
        ))}
        {own && !(isOpen && isEditing) && (
          <NoteCard isOwn note={own} onEdit={isOpen ? () => setEditing(true) : undefined} />
        )}
        {isOpen && (isEditing || !own) && (
          <NoteEditor
            key={own?.id}
            seafarerUid={seafarerUid}
            start={own?.note}
            onCancel={isEditing ? () => setEditing(false) : undefined}
            onSaved={() => setEditing(false)}
          />
        )}
        {isOpen && notes.length === 0 && !isEditing && (
          <button
            type="button"
            onClick={() => setEditing(true)}
            className="press min-h-11 w-full rounded-xl border border-line-strong border-dashed font-semibold text-ink-sub text-sm hover:text-ink"
          >
            {tx('+ Not Ekle')}
          </button>
        )}
        {closed && notes.length === 0 && <p className="text-ink-sub text-sm">{closed}</p>}
      </div>
    </section>
  );
}

const DAY = { day: '2-digit', month: '2-digit', year: 'numeric' } as const;

type NoteCardProps = { note: SeafarerNote; isOwn?: boolean; onEdit?: () => void };

function NoteCard({ note: { companyName, note, updatedAt }, isOwn, onEdit }: NoteCardProps) {
  const time = readTime(updatedAt);
  return (
    <article
      className={`rounded-2xl border p-4 text-sm ${isOwn ? 'border-accent-line bg-accent-soft' : 'border-transparent bg-surface-hover'}`}
    >
      <p className="flex items-baseline gap-2 text-caption">
        <b className="min-w-0 flex-1 truncate font-bold text-ink">{isOwn ? tx('Notunuz') : companyName}</b>
        {time !== null && (
          <span className="font-normal text-ink-sub tabular-nums">
            {new Date(time).toLocaleDateString(yerelKod(), DAY)}
          </span>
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

type NoteEditorProps = {
  seafarerUid: string;
  start?: string;
  onCancel?: () => void;
  onSaved: () => void;
};

const PLACEHOLDER = 'Bu denizci hakkında not bırakın... (Tüm şirketler görebilir)';

function NoteEditor({ seafarerUid, start = '', onCancel, onSaved }: NoteEditorProps) {
  const companyUid = useCompanyUid();
  const { companyName } = useCompanyIdentity();
  const { busy, run } = useBusy();
  const [text, setText] = useState(start);
  const note = text.trim();
  const form = useRef<HTMLFormElement>(null);
  const field = useRef<HTMLTextAreaElement>(null);
  const isAskedFor = onCancel !== undefined;
  useEffect(() => {
    if (!isAskedFor) return;
    field.current?.focus({ preventScroll: true });
    form.current?.scrollIntoView({ block: 'nearest' }); // with its buttons
  }, [isAskedFor]);

  const save = (event: FormEvent) => {
    event.preventDefault();
    void run(async () => {
      try {
        await saveSeafarerNote({ seafarerUid, companyUid, companyName: companyName || 'Şirket', note });
      } catch {
        return; // the text stays for another try
      }
      onSaved();
    });
  };
  return (
    <form ref={form} data-aside noValidate onSubmit={save} className="scroll-mb-4">
      <TextArea
        ref={field}
        aria-label={tx('Notunuz')}
        placeholder={tx(PLACEHOLDER)}
        value={text}
        onChange={setText}
      />
      <div className="mt-2.5 flex gap-2">
        {onCancel && (
          <Button tone="quiet" onClick={onCancel}>
            {tx('İptal')}
          </Button>
        )}
        <Button type="submit" tone="plain" busy={busy} disabled={!note}>
          {tx('Notu Kaydet')}
        </Button>
      </div>
    </form>
  );
}
