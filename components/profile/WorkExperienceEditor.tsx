/*
 * Shows a seafarer's work contracts, each with a remove button, above a form that adds one. Adding
 * and removing both go through store, which writes a complete new list under the uid and, once
 * that succeeds, calls onChanged. The editor holds no copy of the list: the rows come from the
 * experience prop, so a change appears when the parent passes a new value. The form keeps its own
 * draft and clears it after a successful store.
 */
import { Anchor, X } from 'lucide-react';
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { useForm } from '@/components/core/useForm';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { IconButton } from '@/components/ui/IconButton';
import { Picker } from '@/components/ui/Picker';
import { TextField } from '@/components/ui/TextField';
import { storeExperience } from '@/services/profile/storeExperience';
import { type ExperienceEntry, readExperience } from '@/utils/profile/experience';
import { POSITIONS } from '@/utils/ranks/positions';

type WorkExperienceEditorProps = {
  uid?: string;
  /** Of the live account document: the list that is shown and written anew. */
  experience?: unknown;
  /** After each change. */
  onChanged?: () => void;
};

/**
 * The blank form, and the source of its field names: Draft takes its keys from here, so a new
 * field starts with an entry in this object.
 */
const EMPTY = {
  company: '',
  vesselName: '',
  position: '',
  vesselType: '',
  vesselGT: '',
  engineKW: '',
  duration: '',
};
type Draft = typeof EMPTY;

/** The rest may stay empty. */
const NEEDED = ['company', 'position', 'duration'] as const;

const RANK_OPTIONS = POSITIONS.map((rank) => ({ value: rank, label: rank }));

/**
 * Trims each text and leaves blank fields out. A draft with company ' Mavi Ufuk ', duration '6'
 * and the rest blank becomes { company: 'Mavi Ufuk', duration: '6' }. The check of NEEDED relies
 * on this: a field of spaces alone counts as missing.
 */
const entryOf = (draft: Draft): ExperienceEntry =>
  Object.fromEntries(
    Object.entries(draft).flatMap(([field, text]) => (text.trim() ? [[field, text.trim()]] : [])),
  );

/** The contracts of a seafarer: add one at a time, remove. */
export function WorkExperienceEditor({ uid, experience, onChanged }: WorkExperienceEditorProps) {
  // Removal goes by position, so it must use the same list the rows are drawn from. With two equal
  // contracts at 0 and 1, toSpliced(1, 1) drops just the second and leaves this array as it was.
  const entries = readExperience(experience);
  const { showAlert } = useAlert();
  const { busy, run } = useBusy();

  // Resolves to true only when the write went through. A failed write shows the given message and
  // gives false; a missing uid gives false without a message.
  const store = async (changed: ExperienceEntry[], failure: string) => {
    let isStored = false;
    await run(async () => {
      if (!uid) return;
      try {
        await storeExperience(uid, changed);
        isStored = true;
      } catch {
        void showAlert({ type: 'error', title: 'Hata', message: failure });
      }
    });
    // Stands outside the try, so an error thrown by onChanged is not reported as a failed store.
    if (isStored) onChanged?.();
    return isStored;
  };

  return (
    <Card as="section" padding="tight">
      <header className="mb-3 flex items-center gap-2.5">
        <Anchor aria-hidden className="size-5 text-blue-600 dark:text-blue-400" />
        <h3 className="font-bold text-body">İş Deneyimi</h3>
      </header>
      {entries.length > 0 && (
        <ul className="mb-4 space-y-2">
          {entries.map((entry, at) => (
            <EntryRow
              // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id and may be equal
              key={at}
              entry={entry}
              onRemove={() => store(entries.toSpliced(at, 1), 'Kayıt silinemedi.')}
            />
          ))}
        </ul>
      )}
      <AddForm
        idle={!uid}
        busy={busy}
        onAdd={(entry) => store([...entries, entry], 'Deneyim eklenemedi. Lütfen tekrar dene.')}
      />
    </Card>
  );
}

function EntryRow({ entry, onRemove }: { entry: ExperienceEntry; onRemove: () => void }) {
  const { position, vesselName, company, lastCompany, duration } = entry;
  // 'M/V Poyraz' and 'Mavi Ufuk' give 'M/V Poyraz · Mavi Ufuk'; with one of them missing, the dot
  // goes too. lastCompany steps in when there is no company; the form below does not write it.
  const where = [vesselName, company || lastCompany].filter(Boolean).join(' · ');
  return (
    <li className="flex items-start gap-3 rounded-xl bg-surface-hover p-3">
      <div className="min-w-0 flex-1 text-sm">
        <p className="font-semibold">{position}</p>
        {where && <p className="text-ink-sub">{where}</p>}
        {duration && <p className="text-caption text-ink-sub">{duration} ay</p>}
      </div>
      <IconButton
        icon={X}
        label={`Kaldır: ${position || where}`}
        tone="danger"
        size="sm"
        onClick={onRemove}
      />
    </li>
  );
}

type AddFormProps = {
  /** There is no account yet: it answers no press. */
  idle: boolean;
  busy: boolean;
  /**
   * On false the draft stays in the fields, so the user can try again without retyping.
   */
  onAdd: (entry: ExperienceEntry) => Promise<boolean>;
};

function AddForm({ idle, busy, onAdd }: AddFormProps) {
  const [draft, setDraft] = useState(EMPTY);
  const change = (part: Partial<Draft>) => setDraft((last) => ({ ...last, ...part }));
  const { field, refuse, submit } = useForm(draft, change);

  const add = submit(async () => {
    if (idle) return;
    const entry = entryOf(draft);
    const missing = NEEDED.filter((name) => !entry[name]);
    if (missing.length)
      return refuse({
        box: {
          type: 'warning',
          title: 'Eksik Bilgi',
          message:
            'Şirket, pozisyon ve süre zorunlu. Gemi adı, gemi tipi, GT ve makine gücü istersen boş kalabilir.',
        },
        fields: missing,
        note: 'Şirket, pozisyon ve süre zorunlu.',
      });
    if (await onAdd(entry)) setDraft(EMPTY);
  });

  // The spoken label is the hint without its example or remark: 'Gemi Adı (Örn: M/V Poyraz) —
  // opsiyonel' is cut at the first ' (' and leaves 'Gemi Adı'.
  const text = (name: keyof Draft, placeholder: string) => ({
    ...field(name),
    placeholder,
    'aria-label': placeholder.replace(/ \(.*| — .*/, ''),
  });
  const figure = (name: keyof Draft, placeholder: string) => ({
    ...text(name, placeholder),
    inputMode: 'numeric' as const,
    // Must follow the spread, so that it wins over a handler that came from field. Whatever is not
    // a digit is dropped on typing: '58.000' becomes '58000', still a string.
    onChange: (typed: string) => change({ [name]: typed.replace(/\D/g, '') }),
  });
  return (
    // The hints are long, and the card also stands in a narrow dialog.
    <form onSubmit={add} className="@container space-y-2.5 **:placeholder:text-[clamp(11.5px,4.25cqi,16px)]">
      <TextField {...text('company', 'Şirket (Örn: Mavi Ufuk Denizcilik)')} />
      <TextField {...text('vesselName', 'Gemi Adı (Örn: M/V Poyraz) — opsiyonel')} />
      <Picker
        options={RANK_OPTIONS}
        {...field('position')}
        placeholder="Pozisyon seç..."
        className={draft.position ? '' : '**:[[role=combobox]]:text-[clamp(11.5px,4.25cqi,16px)]'}
        aria-label="Pozisyon"
      />
      <TextField {...text('vesselType', 'Gemi Tipi (Örn: Bulk Carrier) — opsiyonel')} />
      <div className="grid grid-cols-1 gap-2.5 md:grid-cols-2">
        <TextField {...figure('vesselGT', 'GT (Groston)')} />
        <TextField {...figure('engineKW', 'Makine Gücü (kW)')} />
      </div>
      <div className="grid grid-cols-1 gap-2.5 md:grid-cols-2">
        <TextField {...figure('duration', 'Süre (Ay)')} />
        <Button type="submit" busy={busy} className="min-h-13 w-full">
          Ekle
        </Button>
      </div>
      <p className="text-caption text-ink-sub">
        Her sözleşmeyi ayrı ekle. Firmaların ilk sorduğu şey hangi gemide kaç ay çalıştığın.
      </p>
    </form>
  );
}
