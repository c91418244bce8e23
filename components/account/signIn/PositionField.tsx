/*
 * Lets the user pick one position from a list in a sheet. The button shows the current value and
 * opens the sheet; a row hands its position to `choose`, which reports it and closes. Only whether
 * the sheet is open is kept here; the value belongs to the caller.
 */
import { Anchor, Check } from 'lucide-react';
import { useState } from 'react';
import { FIELD_BUTTON, FieldBox } from '@/components/ui/fields/FieldBox';
import { Sheet, useSheetSoon } from '@/components/ui/overlays/Sheet';
import { tx } from '@/i18n/tx';
import { POSITIONS } from '@/utils/ranks/positions';

/**
 * An empty `value` means that nothing is chosen: the button then shows the prompt in the hint
 * colour.
 */
type PositionFieldProps = { value: string; onChange: (position: string) => void };

/** The position a seafarer looks for. It is stored, and shown here, in Turkish. */
export function PositionField({ value, onChange }: PositionFieldProps) {
  const [open, setOpen] = useState(false);
  useSheetSoon();
  // Closing by itself leaves the value as it was.
  const close = () => setOpen(false);
  // Choosing the row that is already chosen reports the same value again and closes the sheet as
  // well.
  const choose = (position: string) => {
    onChange(position);
    close();
  };
  return (
    <>
      <FieldBox opens icon={Anchor}>
        <button
          type="button"
          name="position"
          aria-haspopup="dialog"
          aria-expanded={open}
          onClick={() => setOpen(true)}
          className={`${FIELD_BUTTON} truncate pr-11 pl-12 text-body ${value ? 'text-ink' : 'text-ink-hint'}`}
        >
          {value || tx('Pozisyon Seçin')}
        </button>
      </FieldBox>
      <Sheet open={open} onClose={close} title={tx('Pozisyon Seçin')} height="max-h-[70%]">
        <ul className="-mx-2">
          {POSITIONS.map((position) => (
            <li key={position}>
              <PositionRow position={position} isChosen={position === value} onChoose={choose} />
            </li>
          ))}
        </ul>
      </Sheet>
    </>
  );
}

type PositionRowProps = { position: string; isChosen: boolean; onChoose: (position: string) => void };

/**
 * The row shows the translated name but reports `position` as it stands in `POSITIONS`. That keeps
 * the comparison behind `isChosen` working in every language. `type="button"` matters, since this
 * field is used within forms that a plain button would submit.
 */
const PositionRow = ({ position, isChosen, onChoose }: PositionRowProps) => (
  <button
    type="button"
    aria-pressed={isChosen}
    onClick={() => onChoose(position)}
    className={`flex min-h-12 w-full items-center gap-3 rounded-xl px-3 py-2 text-left text-[15px]/5 transition-colors duration-150 ${isChosen ? 'bg-sky-50 font-semibold text-sky-800 dark:bg-sky-500/15 dark:text-sky-200' : 'text-ink hover:bg-surface-hover'}`}
  >
    <span className="min-w-0 flex-1">{tx(position)}</span>
    {isChosen && <Check aria-hidden className="size-5 shrink-0" />}
  </button>
);
