/*
 * Shows the rank on a button that opens a sheet with a searchable list of ranks. The rank belongs
 * to the parent; whether the sheet is open and what was searched for are kept here. The list is
 * filtered anew on each render, and a press on a rank reports it, clears the search and closes the
 * sheet.
 */
import { Check } from 'lucide-react';
import { useState } from 'react';
import { Button } from '@/components/ui/Button';
import { Field } from '@/components/ui/fields/Field';
import { FIELD_BUTTON, FieldBox } from '@/components/ui/fields/FieldBox';
import { SearchField } from '@/components/ui/fields/SearchField';
import { Sheet } from '@/components/ui/overlays/Sheet';
import { POSITIONS } from '@/utils/ranks/positions';
import { matchesSearch } from '@/utils/text/normalizeSearch';

type RankPickerProps = { rank: string; onChange: (rank: string) => void };

/**
 * The rank is shown as given and is not checked against POSITIONS: one that is not in the list
 * still appears on the button, but no row is marked as pressed.
 */
export function RankPicker({ rank, onChange }: RankPickerProps) {
  const [open, setOpen] = useState(false);
  const [search, setSearch] = useState('');
  // Leaves the search text alone, so a sheet closed without a choice opens again with the same
  // search. Choosing clears it.
  const close = () => setOpen(false);
  // Keeps the order of POSITIONS. The names serve as React keys too, so they must not repeat.
  const found = POSITIONS.filter((name) => matchesSearch(name, search));
  // Calls onChange even when the pressed rank is the current one, so a parent that resets
  // something on a change has to compare for itself, as SalaryRadar does in its choose.
  const choose = (name: string) => {
    onChange(name);
    setSearch('');
    close();
  };
  return (
    <Field label="Rütbe / Pozisyon">
      {(control) => (
        <>
          <FieldBox opens>
            <button
              type="button"
              aria-haspopup="dialog"
              aria-expanded={open}
              onClick={() => setOpen(true)}
              className={`${FIELD_BUTTON} text-balance pr-10 pl-4 text-body/5`}
              {...control}
            >
              {rank}
            </button>
          </FieldBox>
          <Sheet
            open={open}
            onClose={close}
            title="Pozisyon / Rütbe Seçin"
            flush
            footer={
              <Button tone="plain" size="lg" className="w-full" onClick={close}>
                Kapat
              </Button>
            }
          >
            <SearchField
              size="sm"
              placeholder="Rütbe ara..."
              value={search}
              onChange={setSearch}
              className="mx-5 mt-3 mb-2 shrink-0 md:mx-6"
            />
            <ul className="min-h-0 flex-1 overflow-y-auto overscroll-contain px-3 pb-3">
              {found.map((name) => (
                <li key={name}>
                  <button
                    type="button"
                    aria-pressed={name === rank}
                    onClick={() => choose(name)}
                    className={`flex min-h-11 w-full items-center gap-3 rounded-xl px-3 py-2 text-left text-[15px]/5 ${name === rank ? 'bg-blue-50 font-semibold text-blue-700 dark:bg-blue-500/15 dark:text-blue-300' : 'hover:bg-surface-hover'}`}
                  >
                    <span className="min-w-0 flex-1">{name}</span>
                    {name === rank && <Check aria-hidden className="size-5 shrink-0" />}
                  </button>
                </li>
              ))}
              {found.length === 0 && (
                <li role="status" className="pt-2 text-center text-ink-sub text-sm">
                  Sonuç bulunamadı
                </li>
              )}
            </ul>
          </Sheet>
        </>
      )}
    </Field>
  );
}
