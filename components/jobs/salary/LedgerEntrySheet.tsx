/*
 * Collects one income or expense entry in a sheet and hands it to the parent through onAdd. The
 * choices made by button, type and category, live in kind; what goes through the form helper,
 * amount, note and date, lives in texts. Submitting reads the amount, refuses it when it is not
 * above zero, and otherwise builds the entry, empties the texts and closes. Cancelling calls
 * onClose alone, which leaves both states as they were.
 */
import { Check, DollarSign, FileText } from 'lucide-react';
import { useId, useState } from 'react';
import { useForm } from '@/components/core/useForm';
import { Button } from '@/components/ui/Button';
import { Chip } from '@/components/ui/Chip';
import { DayPicker } from '@/components/ui/fields/DayPicker';
import { FieldGroup } from '@/components/ui/fields/FieldGroup';
import { TextField } from '@/components/ui/fields/TextField';
import { Sheet } from '@/components/ui/overlays/Sheet';
import {
  LEDGER_CATEGORIES,
  type LedgerEntry,
  type LedgerType,
  newLedgerEntry,
} from '@/services/salary/voyageLedger';
import { toIsoDay } from '@/utils/dates/isoDay';
import { readAmount } from '@/utils/text/readAmount';

type LedgerEntrySheetProps = { open: boolean; onClose: () => void; onAdd: (entry: LedgerEntry) => void };

/**
 * The literal types from "as const" let value index LEDGER_CATEGORIES and set the type without a
 * cast.
 */
const TYPES = [
  { value: 'income', label: 'Gelir / Hak Ediş', chosen: 'border-ok bg-ok-soft text-ok' },
  { value: 'expense', label: 'Gider / Kesinti', chosen: 'border-danger bg-danger-soft text-danger' },
] as const;

/**
 * A function and not a constant, so that the date is read anew for the first render and after each
 * added entry, even when the page stays open past midnight.
 */
const emptyTexts = () => ({ amount: '', note: '', date: toIsoDay(new Date()) });

/** A cancelled entry comes back as it was left. */
export function LedgerEntrySheet({ open, onClose, onAdd }: LedgerEntrySheetProps) {
  // Type and category change together, because each type has its own category list: choosing a
  // type also picks the first category of that type. Both stay as chosen after an entry is added.
  const [kind, setKind] = useState<{ type: LedgerType; category: string }>({
    type: 'income',
    category: LEDGER_CATEGORIES.income[0],
  });
  const [texts, setTexts] = useState(emptyTexts);
  // The submit button sits in the sheet's footer, outside the form element, and reaches it through
  // this id.
  const formId = useId();
  // Each change brings a part of the texts, merged into the latest state, so two changes in one
  // batch do not undo each other.
  const { field, refuse, submit } = useForm(texts, (part) => setTexts((last) => ({ ...last, ...part })));

  const add = submit(async () => {
    if (!open) return; // a second press while the sheet moves out
    const amount = readAmount(texts.amount);
    // Refusing returns before anything is reset, so the typed texts stay for correction and the
    // sheet stays open.
    if (amount <= 0)
      return refuse({
        box: { title: 'Hata', message: 'Lütfen geçerli bir tutar girin.', type: 'error' },
        fields: ['amount'],
      });
    // The order of the spreads matters: texts also holds an amount, as typed text, and the number
    // read from it must come last to replace it.
    onAdd(newLedgerEntry({ ...kind, ...texts, amount }));
    setTexts(emptyTexts());
    onClose();
  });

  return (
    <Sheet
      open={open}
      onClose={onClose}
      title="Sefer Hareketi Ekle"
      closeText="Vazgeç"
      footer={
        <Button size="lg" icon={Check} type="submit" form={formId} className="w-full">
          Deftere İşle
        </Button>
      }
    >
      <form id={formId} noValidate onSubmit={add} className="space-y-5">
        <FieldGroup label="Hak Ediş / Kesinti">
          <div className="grid grid-cols-2 gap-2">
            {TYPES.map(({ value, label, chosen }) => (
              <button
                key={value}
                type="button"
                aria-pressed={value === kind.type}
                onClick={() => setKind({ type: value, category: LEDGER_CATEGORIES[value][0] })}
                className={`press min-h-12 rounded-xl border px-2 font-semibold text-sm ${value === kind.type ? chosen : 'border-line-strong text-ink-sub hover:text-ink'}`}
              >
                {label}
              </button>
            ))}
          </div>
        </FieldGroup>
        <FieldGroup label="Kategori">
          <div className="flex flex-wrap gap-2">
            {LEDGER_CATEGORIES[kind.type].map((category) => (
              <Chip
                key={category}
                selected={category === kind.category}
                onClick={() => setKind({ ...kind, category })}
              >
                {category}
              </Chip>
            ))}
          </div>
        </FieldGroup>
        <TextField
          label="Tutar (USD)"
          icon={DollarSign}
          inputMode="decimal"
          autoComplete="off"
          placeholder="0.00"
          {...field('amount')}
        />
        <DayPicker label="Tarih" {...field('date')} />
        <TextField
          label="Not / Açıklama"
          icon={FileText}
          autoComplete="off"
          placeholder="İşlem açıklaması girin..."
          {...field('note')}
        />
      </form>
    </Sheet>
  );
}
