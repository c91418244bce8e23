import { type FormEvent, useEffect, useRef, useState } from 'react';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useBusy } from '@/components/core/useBusy';
import { useCompanyIdentity } from '@/components/core/useCompanyIdentity';
import { useDraft } from '@/components/core/useDraft';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { TextArea } from '@/components/ui/fields/TextArea';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { tx } from '@/i18n/tx';
import { useLive } from '@/services/backend/useLive';
import type { SeafarerNote } from '@/services/crew/seafarerNote';
import { saveSeafarerNote, seafarerNotesSource } from '@/services/crew/seafarerNotes';
import { isKnown } from '@/utils/loading';
import { NoteCard } from './NoteCard';

type CompanyNotesProps = {
  seafarerUid: string;
  /** Why the company cannot write one yet. */
  closed?: string;
  className?: string;
};

/** What companies tell one another of a seafarer. Give it the seafarer as its `key` where that may change. */
export function CompanyNotes({ seafarerUid, closed, className = '' }: CompanyNotesProps) {
  const companyUid = useCompanyUid();
  const list = useLive(seafarerNotesSource, seafarerUid);
  const notes = list.items;
  const listed = notes.find((note) => note.companyUid === companyUid);
  const others = notes.filter((note) => note !== listed);
  /** A colleague's, which a save has met before the list told of it. */
  const [met, setMet] = useState<SeafarerNote>();
  const own = met ?? listed;
  const read = own?.note ?? '';
  const draft = useDraft(`note on ${seafarerUid}`, { text: read, read }, { lasting: true });
  const [isAskedFor, setAskedFor] = useState(false);
  const isOpen = closed === undefined;
  const isEditing = isOpen && (isAskedFor || draft.isKept);
  const isOvertaken = isEditing && draft.draft.read !== read;
  const leave = () => {
    setAskedFor(false);
    setMet(undefined);
    draft.forget();
  };
  return (
    <section className={className}>
      <h3 className="mb-3 flex flex-wrap items-center gap-2 font-bold text-[15px]/5">
        {tx('🔒 Şirket Notları')}
        <Badge tone="gold" tag>
          {tx('ADAYA GÖRÜNMEZ')}
        </Badge>
      </h3>
      {/* A new note would replace an own one that has not come yet. */}
      <LoadState list={list} isEmpty={!isKnown(list)} skeleton={<ListSkeleton rows={2} />} empty={null}>
        <div className="space-y-2.5">
          {others.map((note) => (
            <NoteCard key={note.id} note={note} author={note.companyName} />
          ))}
          {own && (isOvertaken || !isEditing) && (
            <NoteCard
              isOwn
              note={own}
              author={tx('Notunuz')}
              onEdit={isOpen && !isEditing ? () => setAskedFor(true) : undefined}
            />
          )}
          {isOpen && (isEditing || !own) && (
            <NoteEditor
              seafarerUid={seafarerUid}
              text={draft.draft.text}
              onChange={(text) => draft.change({ text })}
              read={read}
              isOvertaken={isOvertaken}
              onOvertaken={setMet}
              isAskedFor={isAskedFor}
              onCancel={isEditing ? leave : undefined}
              onSaved={leave}
            />
          )}
          {isOpen && notes.length === 0 && !isEditing && (
            <button
              type="button"
              onClick={() => setAskedFor(true)}
              className="press min-h-11 w-full rounded-xl border border-line-strong border-dashed font-semibold text-ink-sub text-sm hover:text-ink"
            >
              {tx('+ Not Ekle')}
            </button>
          )}
          {closed && notes.length === 0 && <p className="text-ink-sub text-sm">{closed}</p>}
        </div>
      </LoadState>
    </section>
  );
}

type NoteEditorProps = {
  seafarerUid: string;
  text: string;
  onChange: (text: string) => void;
  /** The note that it takes the place of. */
  read: string;
  /** That one was written meanwhile, by a colleague. */
  isOvertaken: boolean;
  onOvertaken: (by: SeafarerNote) => void;
  /** By a press: then it comes into view, ready to be written in. */
  isAskedFor: boolean;
  onCancel?: () => void;
  onSaved: () => void;
};

const PLACEHOLDER = 'Bu denizci hakkında not bırakın... (Tüm şirketler görebilir)';

function NoteEditor({
  seafarerUid,
  text,
  onChange,
  read,
  isOvertaken,
  onOvertaken,
  isAskedFor,
  onCancel,
  onSaved,
}: NoteEditorProps) {
  const companyUid = useCompanyUid();
  const { companyName } = useCompanyIdentity();
  const { busy, run } = useBusy();
  const note = text.trim();
  const form = useRef<HTMLFormElement>(null);
  const field = useRef<HTMLTextAreaElement>(null);
  useEffect(() => {
    if (!isAskedFor) return;
    field.current?.focus({ preventScroll: true });
    form.current?.scrollIntoView({ block: 'nearest' }); // with its buttons
  }, [isAskedFor]);

  const save = (event: FormEvent) => {
    event.preventDefault();
    void run(async () => {
      try {
        const written = { seafarerUid, companyUid, companyName: companyName || 'Şirket', note };
        const newer = await saveSeafarerNote(written, read);
        if (newer) return onOvertaken(newer);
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
        onChange={onChange}
        help={
          isOvertaken &&
          tx('Siz yazarken şirketinizden biri yukarıdaki notu kaydetti. Kaydederseniz yerini sizinki alır.')
        }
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
