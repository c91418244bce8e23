import { useForm } from '@/components/core/useForm';
import { Button } from '@/components/ui/Button';
import { Picker } from '@/components/ui/fields/Picker';
import { TextField } from '@/components/ui/fields/TextField';
import type { ExperienceEntry } from '@/utils/profile/experience';
import { POSITIONS } from '@/utils/ranks/positions';
import { digitsOf } from '@/utils/text/digitsOf';
import { type ContractDraft, contractOf, missingIn, useNewContract } from './useNewContract';

type ExperienceFormProps = {
  /** Answers whether the contract is stored: one that is not comes back into the fields. */
  onAdd: (entry: ExperienceEntry) => Promise<boolean>;
  /** What is said when one of the needed fields is empty. */
  missing: string;
  /** There is no account yet: it answers no press. */
  idle?: boolean;
  busy?: boolean;
  size?: 'sm' | 'md';
};

const RANK_OPTIONS = POSITIONS.map((rank) => ({ value: rank, label: rank }));

/** The hints are long, and the form also stands in narrow dialogs. */
const HINTS = {
  fields:
    '**:placeholder:text-[clamp(11.5px,4.25cqi,16px)] @min-[600px]:**:placeholder:text-[clamp(11.5px,2.1cqi,16px)]',
  picker:
    '**:[[role=combobox]]:text-[clamp(11.5px,4.25cqi,16px)] @min-[600px]:**:[[role=combobox]]:text-[clamp(11.5px,2.1cqi,16px)]',
};

/** Fields of full height have no room for a neighbour on phones. */
const PAIRS = { sm: '', md: 'max-md:grid-cols-[minmax(0,1fr)]' };
const NARROW = { sm: '[&_input]:px-3', md: 'md:[&_input]:px-3' };
const BUTTONS = { sm: '', md: 'min-h-13' };

/** A comma or point ends them, and stays in the field: "8,5" would become 85 without it. */
const wholeMonths = (typed: string) => /\d+[.,]?|$/.exec(typed)![0];

/** Adds one contract at a time. */
export function ExperienceForm({ onAdd, missing, idle, busy, size = 'md' }: ExperienceFormProps) {
  const { draft, change, forget, putBack } = useNewContract();
  const { field, refuse, submit, run, busy: isAdding } = useForm(draft, change);

  const add = submit(async () => {
    if (idle || busy) return;
    const entry = contractOf(draft);
    const empty = missingIn(entry);
    if (empty.length)
      return refuse({
        box: { type: 'warning', cancelText: null, title: 'Eksik Bilgi', message: missing },
        fields: empty,
        note: 'Şirket, pozisyon ve süre zorunlu.',
      });
    await run(async () => {
      forget();
      if (!(await onAdd(entry))) putBack(draft);
    });
  });

  const text = (name: keyof ContractDraft, placeholder: string) => ({
    ...field(name),
    size,
    placeholder,
    'aria-label': placeholder.replace(/ \(.*| — .*/, ''),
  });
  /** Its unit stands behind a figure: the hint has gone by then. */
  const figure = (name: keyof ContractDraft, placeholder: string, unit: string) => ({
    ...text(name, placeholder),
    trailing: draft[name] && <span className="pr-2.5 text-[13px]">{unit}</span>,
    inputMode: 'numeric' as const,
    onChange: (typed: string) => change({ [name]: digitsOf(typed) }),
  });
  return (
    <form onSubmit={add} className="@container">
      <div
        className={`grid grid-cols-[minmax(0,1fr)] gap-2.5 @min-[600px]:grid-cols-[repeat(2,minmax(0,1fr))] [&_input]:text-ellipsis ${HINTS.fields}`}
      >
        <TextField {...text('company', 'Şirket (Örn: Mavi Ufuk Denizcilik)')} />
        <TextField {...text('vesselName', 'Gemi Adı (Örn: M/V Poyraz) — opsiyonel')} />
        <Picker
          options={RANK_OPTIONS}
          {...field('position')}
          size={size}
          title="Pozisyon Seç"
          placeholder="Pozisyon seç..."
          className={draft.position ? '' : HINTS.picker}
          aria-label="Pozisyon"
        />
        <TextField {...text('vesselType', 'Gemi Tipi (Örn: Bulk Carrier) — opsiyonel')} />
        <div
          className={`grid grid-cols-[minmax(0,3fr)_minmax(0,4fr)] gap-2.5 ${PAIRS[size]} ${NARROW[size]}`}
        >
          <TextField {...figure('vesselGT', 'GT (Groston)', 'GT')} />
          <TextField {...figure('engineKW', 'Makine Gücü (kW)', 'kW')} />
        </div>
        <div className={`grid grid-cols-[minmax(0,1fr)_auto] items-start gap-2.5 ${PAIRS[size]}`}>
          <TextField
            {...figure('duration', 'Süre (Ay)', 'ay')}
            onChange={(typed) => change({ duration: wholeMonths(typed) })}
          />
          <Button type="submit" tone="soft" busy={busy || isAdding} className={BUTTONS[size]}>
            Ekle
          </Button>
        </div>
      </div>
    </form>
  );
}
