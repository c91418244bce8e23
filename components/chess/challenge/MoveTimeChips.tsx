/*
 * Offers the casual move times as a radio group drawn as chips. The component is controlled: it
 * holds no choice itself, and a press only reports the hours upwards.
 */
import { useId } from 'react';
import { tx } from '@/i18n/tx';
import { CASUAL_MOVE_TIME_OPTIONS, formatMoveTime } from '@/utils/chess/tempo';

type MoveTimeChipsProps = {
  /** Hours for each move. */
  value: number;
  onChange: (hours: number) => void;
};

export function MoveTimeChips({ value, onChange }: MoveTimeChipsProps) {
  // Radios with the same name exclude each other, so each group needs its own name in case two are
  // on the page at once.
  const name = useId();
  // The bare input is stretched over its whole label and stays focusable, which keeps the arrow
  // keys of a native radio group; the label takes its checked and focus looks from it through
  // `has-checked` and `has-focus-visible`. A `value` outside the options leaves all chips
  // unchecked.
  return (
    <fieldset aria-label={tx('Hamle süresi')} className="grid min-w-0 grid-cols-4 gap-2 cramped:grid-cols-2">
      {CASUAL_MOVE_TIME_OPTIONS.map((hours) => (
        <label
          key={hours}
          className="press relative grid min-h-16 cursor-pointer content-center justify-items-center rounded-2xl border border-line-strong bg-card px-1 py-2 text-center text-ink transition-colors has-checked:border-blue-600 has-checked:bg-blue-600 has-checked:text-white has-focus-visible:outline-2 has-focus-visible:outline-blue-500 has-focus-visible:outline-offset-2"
        >
          <input
            type="radio"
            name={name}
            checked={hours === value}
            onChange={() => onChange(hours)}
            className="peer absolute inset-0 cursor-[inherit] appearance-none rounded-[inherit] outline-none"
          />
          <span className="font-bold text-body">{formatMoveTime(hours)}</span>
          <span className="text-[11px]/3.5 text-ink-sub peer-checked:text-white">{tx('hamle başına')}</span>
        </label>
      ))}
    </fieldset>
  );
}
