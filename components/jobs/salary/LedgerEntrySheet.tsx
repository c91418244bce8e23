import { Check, DollarSign, FileText } from 'lucide-react';
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { Button } from '@/components/ui/Button';
import { Chip } from '@/components/ui/Chip';
import { Sheet } from '@/components/ui/overlays/Sheet';
import { TextField } from '@/components/ui/TextField';
import {
  LEDGER_CATEGORIES,
  type LedgerEntry,
  type LedgerType,
  newLedgerEntry,
} from '@/services/salary/voyageLedger';
import { toIsoDay } from '@/utils/dates/isoDay';
import { readAmount } from '@/utils/text/readAmount';
import { ChoiceGroup } from './ChoiceGroup';
import { DayPicker } from './DayPicker';

type LedgerEntrySheetProps = { open: boolean; onClose: () => void; onAdd: (entry: LedgerEntry) => void };

const TYPES = [
  { value: 'income', label: 'Gelir / Hak Ediş', chosen: 'border-ok bg-ok-soft text-ok' },
  { value: 'expense', label: 'Gider / Kesinti', chosen: 'border-danger bg-danger-soft text-danger' },
] as const;

const emptyTexts = () => ({ amount: '', note: '', date: toIsoDay(new Date()) });

/** A cancelled entry comes back as it was left. */
export function LedgerEntrySheet({ open, onClose, onAdd }: LedgerEntrySheetProps) {
  const { showAlert } = useAlert();
  const [kind, setKind] = useState<{ type: LedgerType; category: string }>({
    type: 'income',
    category: LEDGER_CATEGORIES.income[0],
  });
  const [texts, setTexts] = useState(emptyTexts);
  const set = (change: Partial<typeof texts>) => setTexts({ ...texts, ...change });

  function add() {
    if (!open) return; // a second press while the sheet moves out
    const amount = readAmount(texts.amount);
    if (amount <= 0) {
      showAlert({ title: 'Hata', message: 'Lütfen geçerli bir tutar girin.', type: 'error' });
      return;
    }
    onAdd(newLedgerEntry({ ...kind, ...texts, amount }));
    setTexts(emptyTexts());
    onClose();
  }

  return (
    <Sheet
      open={open}
      onClose={onClose}
      title="Sefer Hareketi Ekle"
      closeText="Vazgeç"
      footer={
        <Button size="lg" icon={Check} className="w-full" onClick={add}>
          Deftere İşle
        </Button>
      }
    >
      <div className="space-y-5">
        <ChoiceGroup label="Haket / Kesinti" className="grid grid-cols-2 gap-2">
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
        </ChoiceGroup>
        <ChoiceGroup label="Kategori" className="flex flex-wrap gap-2">
          {LEDGER_CATEGORIES[kind.type].map((category) => (
            <Chip
              key={category}
              selected={category === kind.category}
              onClick={() => setKind({ ...kind, category })}
            >
              {category}
            </Chip>
          ))}
        </ChoiceGroup>
        <TextField
          label="Tutar (USD)"
          icon={DollarSign}
          inputMode="decimal"
          autoComplete="off"
          placeholder="0.00"
          value={texts.amount}
          onChange={(amount) => set({ amount })}
        />
        <DayPicker label="Tarih" value={texts.date} onChange={(date) => set({ date })} />
        <TextField
          label="Not / Açıklama"
          icon={FileText}
          autoComplete="off"
          placeholder="İşlem açıklaması girin..."
          value={texts.note}
          onChange={(note) => set({ note })}
        />
      </div>
    </Sheet>
  );
}
