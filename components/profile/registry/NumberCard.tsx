/*
 * Draws a labelled input for one number, with a frame that shows whether it is complete and a note
 * below. It is a controlled field without state: the caller supplies the value, cleans what was
 * typed and decides when isDone holds.
 */
import { type ComponentPropsWithRef, useId } from 'react';
import type { Icon } from '@/components/ui/theme/tones';

/**
 * Other input attributes are spread last onto the input and so win over the defaults set here; a
 * className passed in would replace the whole styling.
 */
type NumberCardProps = Omit<ComponentPropsWithRef<'input'>, 'onChange'> & {
  icon: Icon;
  title: string;
  line: string;
  /**
   * Gets the bare text instead of the event, exactly as typed.
   */
  onChange: (value: string) => void;
  /** Framed in green. */
  isDone: boolean;
  /**
   * The paragraph is drawn even without a note, so aria-describedby has an element to point at.
   */
  note?: string;
};

/** One number off an official paper, large enough to compare it digit by digit. */
export function NumberCard({ icon: Glyph, title, line, onChange, isDone, note, ...input }: NumberCardProps) {
  // Several cards can stand in one form, so each needs its own id to tie label and note to the
  // right input.
  const id = useId();
  const frame = isDone
    ? 'border-emerald-600 focus:ring-emerald-600/15 dark:border-emerald-500'
    : 'border-line-strong focus:border-blue-600 focus:ring-blue-600/15 dark:focus:border-blue-500';
  return (
    <section className="rounded-2xl border border-line p-4">
      <div className="flex items-center gap-3">
        <span className="grid size-10 shrink-0 place-items-center rounded-xl bg-indigo-50 text-indigo-700 dark:bg-indigo-500/15 dark:text-indigo-300">
          <Glyph aria-hidden className="size-5" />
        </span>
        <label htmlFor={id} className="min-w-0">
          <span className="block font-bold text-body/5">{title}</span>
          <span id={`${id}-line`} className="mt-0.5 block text-balance text-section font-normal text-ink-sub">
            {line}
          </span>
        </label>
      </div>
      <input
        id={id}
        aria-describedby={`${id}-note`}
        autoComplete="off"
        autoCorrect="off"
        spellCheck={false}
        onChange={(event) => onChange(event.target.value)}
        className={`mt-3.5 min-h-14 w-full rounded-xl border-2 bg-card text-center font-bold text-h3 tabular-nums tracking-[.06em] outline-none transition-[border-color,box-shadow] duration-150 placeholder:font-medium placeholder:text-body placeholder:text-ink-hint placeholder:tracking-normal focus:ring-4 ${frame}`}
        {...input}
      />
      <p
        id={`${id}-note`}
        className={`text-right font-semibold text-caption ${note ? 'mt-1.5' : ''} ${isDone ? 'text-ok' : 'text-warn'}`}
      >
        {note}
      </p>
    </section>
  );
}
