/*
 * Shows one user's ledger: the balance with its two totals, the list of entries, and a sheet for
 * adding one. The entries live in the state of VoyageLedger, and the parts below it get them as
 * props and hand presses back. Adding and deleting both go through one function that changes the
 * stored ledger and takes its result as the new state, so the screen and the storage don't drift
 * apart. Totals are worked out anew on every render and not stored.
 */
import { FileText, Plus, Trash2, TrendingDown, TrendingUp } from 'lucide-react';
import { useState } from 'react';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { IconButton } from '@/components/ui/IconButton';
import { IconTile } from '@/components/ui/IconTile';
import { ListRow } from '@/components/ui/ListRow';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { useFirstPress } from '@/components/ui/useFirstPress';
import {
  changeLedger,
  isExample,
  type LedgerEntry,
  readLedger,
  totalsOf,
} from '@/services/salary/voyageLedger';
import { DashedNote } from './DashedNote';
import { LedgerEntrySheet } from './LedgerEntrySheet';
import { money } from './money';

/**
 * The sign is written here because amounts are passed to money without one; colour alone would not
 * tell income from expense to everyone.
 */
const LOOKS = {
  income: { icon: TrendingUp, tone: 'ok', sign: '+', colour: 'text-ok' },
  expense: { icon: TrendingDown, tone: 'danger', sign: '-', colour: 'text-danger' },
} as const;
/**
 * Whatever is not income is shown as an expense, so a look is found for any stored type.
 */
const lookOf = ({ type }: LedgerEntry) => LOOKS[type === 'income' ? 'income' : 'expense'];

/** What a voyage has earned so far, less what was drawn on board. It stays on this device. */
export function VoyageLedger({ uid }: { uid: string }) {
  // The initialiser runs on the first render only, so a parent that switches users should mount
  // this anew, for example with the uid as key.
  const [entries, setEntries] = useState(() => readLedger(uid));
  const [isAdding, setIsAdding] = useState(false);
  // One guard shared by all rows, not one for each: after a deletion the next row moves up under
  // the pointer, and the second half of a double press would hit the bin of another entry.
  const firstPress = useFirstPress();
  // Takes a function from the old list to the new one instead of a finished list. It is applied to
  // the ledger in storage, so entries another tab has added since the last render survive.
  const change = (next: Parameters<typeof changeLedger>[1]) => setEntries(changeLedger(uid, next));
  // A new entry goes to the front whatever its date; nothing here sorts the list. Deletion goes by
  // id, as two entries may be alike in all else.
  return (
    <div className="grid items-start gap-4 xl:grid-cols-[minmax(0,5fr)_minmax(0,7fr)] lg:gap-5">
      <LedgerSummary entries={entries} />
      <Card as="section">
        <SectionHeader
          size="md"
          title={`Sefer Kayıtları (${entries.length})`}
          action={
            <Button size="sm" icon={Plus} onClick={() => setIsAdding(true)}>
              Yeni Ekle
            </Button>
          }
        />
        {entries.length === 0 ? (
          <DashedNote
            icon={FileText}
            text="Henüz eklenmiş bir sefer harcaması veya maaş hakedişi bulunmuyor."
          />
        ) : (
          <div className="-mx-3 space-y-1 md:max-h-75 md:overflow-y-auto md:overscroll-contain">
            {entries.map((entry) => (
              <LedgerRow
                key={entry.id}
                entry={entry}
                onDelete={firstPress(() => change((all) => all.filter(({ id }) => id !== entry.id)))}
              />
            ))}
          </div>
        )}
      </Card>
      <LedgerEntrySheet
        open={isAdding}
        onClose={() => setIsAdding(false)}
        onAdd={(entry) => change((all) => [entry, ...all])}
      />
    </div>
  );
}

/**
 * A single example among the entries is enough for the badge, since the balance then includes an
 * amount that isn't the user's own.
 */
function LedgerSummary({ entries }: { entries: readonly LedgerEntry[] }) {
  // The balance may fall below zero and is shown with cents throughout: -12.5 reads $-12.50 where
  // the device writes a decimal point.
  const { balance, totalIncome, totalExpense } = totalsOf(entries);
  return (
    <Card as="section">
      <h2 className="flex flex-wrap items-center gap-2 text-ink-sub text-sm">
        Kalan Net Alacak (Gemide Biriken)
        {entries.some(isExample) && <Badge tag>Örnek</Badge>}
      </h2>
      <p className="wrap-break-word mt-1 font-extrabold text-blue-700 text-h1 tabular-nums dark:text-blue-400">
        {money(balance, 'USD', true)}
      </p>
      <dl className="mt-4 grid grid-cols-2 gap-4 border-line border-t pt-4">
        <Total look={LOOKS.income} label="Hak Ediş" amount={totalIncome} />
        <Total look={LOOKS.expense} label="Kesintiler" amount={totalExpense} />
      </dl>
    </Card>
  );
}

type TotalProps = { look: (typeof LOOKS)[keyof typeof LOOKS]; label: string; amount: number };
/**
 * The sign stands before the currency here: deductions of 12.5 read -$12.50, and a round 100 reads
 * -$100 without cents.
 */
const Total = ({ look: { icon: Glyph, sign, colour }, label, amount }: TotalProps) => (
  <div className="min-w-0">
    <dt className="flex items-center gap-1.5 text-ink-sub text-sm">
      <Glyph aria-hidden className={`size-4 ${colour}`} />
      {label}
    </dt>
    <dd className="wrap-break-word mt-0.5 font-bold text-h4 tabular-nums">{sign + money(amount)}</dd>
  </div>
);

/**
 * Knows nothing of storage or of double presses; the handler it is given has both settled. The
 * note is part of the bin's label so that a screen reader can tell the bins apart.
 */
function LedgerRow({ entry, onDelete }: { entry: LedgerEntry; onDelete: () => void }) {
  const { icon, tone, sign, colour } = lookOf(entry);
  return (
    <ListRow
      picture={<IconTile icon={icon} tone={tone} size="sm" className="self-center" />}
      title={
        <span className="flex flex-wrap items-center gap-x-2 gap-y-1 pb-0.5 text-sm">
          {entry.note}
          {isExample(entry) && <Badge tag>Örnek</Badge>}
        </span>
      }
      subtitle={
        <span className="block text-[12.5px]/[18px]">
          {entry.category} • <span className="whitespace-nowrap">{entry.date}</span>
        </span>
      }
      end={
        <>
          <span className={`font-bold text-sm tabular-nums ${colour}`}>{sign + money(entry.amount)}</span>
          <IconButton
            icon={Trash2}
            label={`Sil: ${entry.note}`}
            tone="danger"
            size="sm"
            className="-mr-2"
            onClick={onDelete}
          />
        </>
      }
    />
  );
}
