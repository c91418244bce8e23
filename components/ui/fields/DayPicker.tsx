/*
 * Shows the chosen day in a button that unfolds a month grid. Two days are kept apart: `value`,
 * the choice owned by the parent as text, and `day`, a Date that says where the keyboard stands
 * and which month is drawn. Arrows and paging move `day` alone; a press on a day reports it, folds
 * the grid and returns the focus to the button.
 */
import { Calendar, ChevronLeft, ChevronRight } from 'lucide-react';
import { type KeyboardEvent, useRef, useState } from 'react';
import { IconButton } from '@/components/ui/IconButton';
import { aktifDil, type Dil } from '@/i18n/aktifDil';
import { tarihMetni } from '@/i18n/tarihMetni';
import { tx } from '@/i18n/tx';
import { formatTurkishDate } from '@/utils/dates/crewDates';
import { toIsoDay } from '@/utils/dates/isoDay';
import { Field, type FieldProps } from './Field';
import { FIELD_BUTTON, FieldBox } from './FieldBox';

type DayPickerProps = FieldProps & {
  /** "YYYY-MM-DD" */
  value: string;
  onChange: (day: string) => void;
};

/** A row with the chosen day; the month opens beneath it. */
export function DayPicker({ value, onChange, ...field }: DayPickerProps) {
  // Open state and position live here because MonthView is unmounted on closing; the month last
  // looked at is thus still there at the next opening.
  const [open, setOpen] = useState(false);
  /** Where the keyboard is in the calendar; its month is shown. */
  const [day, setDay] = useState(() => new Date());
  const row = useRef<HTMLButtonElement>(null);
  return (
    <Field {...field}>
      {(control) => (
        <>
          <FieldBox icon={Calendar} invalid={control['aria-invalid']}>
            <button
              ref={row}
              type="button"
              aria-expanded={open}
              onClick={() => setOpen(!open)}
              className={`${FIELD_BUTTON} flex items-center justify-between gap-2 pr-4 pl-12 cramped:pr-3 cramped:pl-10.5`}
              {...control}
            >
              <span className="tabular-nums">{formatTurkishDate(value)}</span>
              <span className="font-semibold text-blue-700 text-sm dark:text-blue-300">
                {tx(open ? 'Kapat' : 'Değiştir‖tarih')}
              </span>
            </button>
          </FieldBox>
          {open && (
            <MonthView
              day={day}
              onMove={setDay}
              value={value}
              onChoose={(chosen) => {
                onChange(chosen);
                setOpen(false);
                // The pressed day disappears with the grid, and the focus would be lost with it.
                row.current?.focus();
              }}
            />
          )}
        </>
      )}
    </Field>
  );
}

/**
 * Each list must begin with Monday to match `emptyCells`, and its names must differ, as they serve
 * as React keys.
 */
const WEEKDAYS: Record<Dil, string[]> = {
  tr: ['Pt', 'Sa', 'Ça', 'Pe', 'Cu', 'Ct', 'Pz'],
  en: ['Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa', 'Su'],
  ka: ['ორ', 'სა', 'ოთ', 'ხუ', 'პა', 'შა', 'კვ'],
};

/** It opens at the foot of a sheet that scrolls. */
const showWhole = (view: HTMLElement | null) => view?.scrollIntoView?.({ block: 'nearest' });

/**
 * In days, so up and down move by one row of seven. No step is 0, which lets `onKeyDown` treat a
 * falsy lookup as a key it does not handle.
 */
const DAY_STEPS: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 };
const MONTH_STEPS: Record<string, number> = { PageUp: -1, PageDown: 1 };

type MonthViewProps = {
  day: Date;
  onMove: (day: Date) => void;
  value: string;
  onChoose: (day: string) => void;
};

function MonthView({ day, onMove, value, onChoose }: MonthViewProps) {
  const [year, month] = [day.getFullYear(), day.getMonth()];
  // Day 0 of the following month is the last day of this one: index 1 in 2027 gives 28. Indexes of
  // -1 and 12 roll over into the neighbouring year.
  const lengthOf = (index: number) => new Date(year, index + 1, 0).getDate();
  // The day is capped at the length of the target month: from 31 January 2027 one step leads to 28
  // February, where an uncapped 31 would roll on to 3 March.
  const browse = (step: number) =>
    onMove(new Date(year, month + step, Math.min(day.getDate(), lengthOf(month + step))));
  // `getDay` counts from Sunday as 0. 1 January 2027 is a Friday, so (5 + 6) % 7 leaves 4 cells
  // empty and the month starts in the fifth column.
  const emptyCells = (new Date(year, month).getDay() + 6) % 7; // weeks begin on Monday
  const today = toIsoDay(new Date());
  const title = tarihMetni(day, { month: 'long', year: 'numeric' });

  // Set by a key press and used up by `followKeyboard` once the new day is rendered. A ref, since
  // it must not cause a render itself.
  const isOnDays = useRef(false);
  const onKeyDown = (event: KeyboardEvent) => {
    const days = DAY_STEPS[event.key];
    const months = MONTH_STEPS[event.key];
    if (!days && !months) return;
    event.preventDefault();
    isOnDays.current = true;
    // Date carries over the month's edge: 3 January minus 7 is 27 December, and the grid changes
    // month with it.
    if (days) onMove(new Date(year, month, day.getDate() + days));
    if (months) browse(months);
  };
  // This function is new on each render, so React calls it again for the current day every time.
  // The flag keeps the focus where it is on opening and when the month buttons are used.
  const followKeyboard = (button: HTMLButtonElement | null) => {
    if (!button || !isOnDays.current) return;
    isOnDays.current = false;
    button.focus();
  };
  return (
    <div ref={showWhole} className="mt-2 scroll-mb-4 rounded-2xl border border-line p-3">
      <div className="flex items-center justify-between">
        <IconButton icon={ChevronLeft} label={tx('Önceki ay')} onClick={() => browse(-1)} />
        <b className="text-sm" aria-live="polite">
          {title}
        </b>
        <IconButton icon={ChevronRight} label={tx('Sonraki ay')} onClick={() => browse(1)} />
      </div>
      {/* biome-ignore lint/a11y/useSemanticElements: a fieldset would need a legend */}
      <div
        role="group"
        aria-label={title}
        onKeyDown={onKeyDown}
        className="mt-1 grid grid-cols-7 justify-items-center gap-y-1 text-sm"
      >
        {WEEKDAYS[aktifDil()].map((name) => (
          <span key={name} aria-hidden className="py-1 text-caption text-ink-sub">
            {name}
          </span>
        ))}
        {Array.from({ length: lengthOf(month) }, (_, at) => {
          // Days are compared as text, in the same form as `value`. Since the text is also the
          // key, another month brings new buttons, and the focus has to be set anew.
          const own = toIsoDay(new Date(year, month, at + 1));
          // Only this day can be reached with Tab; the arrows lead to the others.
          const isCurrent = at + 1 === day.getDate();
          // The chosen day's fill takes precedence over the ring for today.
          const look =
            own === value
              ? 'bg-blue-600 font-bold text-white'
              : `hover:bg-surface-hover ${own === today ? 'ring-2 ring-blue-600 ring-inset' : ''}`;
          return (
            <button
              key={own}
              ref={isCurrent ? followKeyboard : undefined}
              type="button"
              tabIndex={isCurrent ? 0 : -1}
              aria-pressed={own === value}
              aria-current={own === today ? 'date' : undefined}
              onClick={() => onChoose(own)}
              style={at === 0 ? { gridColumnStart: emptyCells + 1 } : undefined}
              className={`size-10 rounded-full tabular-nums ${look}`}
            >
              {at + 1}
            </button>
          );
        })}
      </div>
    </div>
  );
}
