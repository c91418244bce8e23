/*
 * Shows a day as text on a button and unfolds a month grid beneath it for choosing another. The
 * day itself belongs to the parent: it comes in as value and goes back through onChange, while
 * DayPicker keeps whether the grid is open and which month it shows. MonthView holds no state; it
 * works out its grid from the month it is given and reports browsing and choosing upwards. Days
 * are compared as text, so value must have the form that toIsoDay gives.
 */
import { Calendar, ChevronLeft, ChevronRight } from 'lucide-react';
import { useState } from 'react';
import { Field } from '@/components/ui/Field';
import { FieldBox } from '@/components/ui/FieldBox';
import { IconButton } from '@/components/ui/IconButton';
import { toIsoDay } from '@/utils/dates/isoDay';
import { TURKISH_MONTHS } from '@/utils/dates/turkishMonths';

type DayPickerProps = {
  label: string;
  /** "YYYY-MM-DD" */
  value: string;
  onChange: (day: string) => void;
};

/** A row with the chosen day; the month opens beneath it. */
export function DayPicker({ label, value, onChange }: DayPickerProps) {
  const [open, setOpen] = useState(false);
  // Kept here and not in MonthView, which unmounts on closing, so reopening shows the month last
  // browsed to. The initialiser is a function, so the clock is read for the first render alone.
  const [month, setMonth] = useState(() => new Date());
  return (
    <Field label={label}>
      {(control) => (
        <>
          <FieldBox icon={Calendar}>
            <button
              type="button"
              aria-expanded={open}
              onClick={() => setOpen(!open)}
              className="flex h-full min-w-0 flex-1 items-center justify-between rounded-[inherit] pr-4 pl-12 text-left outline-none"
              {...control}
            >
              <span className="tabular-nums">{value}</span>
              <span className="font-semibold text-blue-700 text-sm dark:text-blue-300">
                {open ? 'Kapat' : 'Değiştir'}
              </span>
            </button>
          </FieldBox>
          {open && (
            <MonthView
              month={month}
              onBrowse={setMonth}
              value={value}
              onChoose={(day) => {
                onChange(day);
                setOpen(false);
              }}
            />
          )}
        </>
      )}
    </Field>
  );
}

const WEEKDAY_SHORT = ['Pt', 'Sa', 'Ça', 'Pe', 'Cu', 'Ct', 'Pz'];

/** It opens at the foot of a sheet that scrolls. */
const showWhole = (view: HTMLElement | null) => view?.scrollIntoView?.({ block: 'nearest' });

type MonthViewProps = {
  /** Any day of it. */
  month: Date;
  onBrowse: (month: Date) => void;
  value: string;
  onChoose: (day: string) => void;
};

function MonthView({ month, onBrowse, value, onChoose }: MonthViewProps) {
  const [year, index] = [month.getFullYear(), month.getMonth()];
  // Date rolls a month index outside 0 to 11 into the neighbouring year: stepping back from
  // January asks for month -1 and gives December of the year before.
  const browse = (step: number) => onBrowse(new Date(year, index + step));
  // Counts the empty cells ahead of day 1. getDay starts at Sunday = 0, so a month that begins on
  // Saturday gives (6 + 6) % 7 = 5 and its first day goes to column 6. The later days follow by
  // grid flow, which is why day 1 alone gets a column.
  const before = (new Date(year, index).getDay() + 6) % 7; // weeks begin on Monday
  // Day 0 of the next month is the last day of this one: for February 2024 it is the 29th.
  const length = new Date(year, index + 1, 0).getDate();
  const today = toIsoDay(new Date());
  return (
    <div ref={showWhole} className="mt-2 scroll-mb-4 rounded-2xl border border-line p-3">
      <div className="flex items-center justify-between">
        <IconButton icon={ChevronLeft} label="Önceki ay" onClick={() => browse(-1)} />
        <b className="text-sm" aria-live="polite">
          {TURKISH_MONTHS[index]} {year}
        </b>
        <IconButton icon={ChevronRight} label="Sonraki ay" onClick={() => browse(1)} />
      </div>
      <div className="mt-1 grid grid-cols-7 justify-items-center gap-y-1 text-sm">
        {WEEKDAY_SHORT.map((name) => (
          <span key={name} className="py-1 text-caption text-ink-sub">
            {name}
          </span>
        ))}
        {Array.from({ length }, (_, at) => {
          const day = toIsoDay(new Date(year, index, at + 1));
          // The chosen day's fill takes precedence over today's ring, so a day that is both shows
          // just the fill; aria-current still marks it as today.
          const look =
            day === value
              ? 'bg-blue-600 font-bold text-white'
              : `hover:bg-surface-hover ${day === today ? 'ring-2 ring-blue-600 ring-inset' : ''}`;
          return (
            <button
              key={day}
              type="button"
              aria-pressed={day === value}
              aria-current={day === today ? 'date' : undefined}
              onClick={() => onChoose(day)}
              style={at === 0 ? { gridColumnStart: before + 1 } : undefined}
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
