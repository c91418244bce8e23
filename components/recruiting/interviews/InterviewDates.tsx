import { Plus, X } from 'lucide-react';
import { useState } from 'react';
import { Button } from '@/components/ui/Button';
import { Caption } from '@/components/ui/Caption';
import { DateTimeField } from '@/components/ui/fields/DateTimeField';
import { IconButton } from '@/components/ui/IconButton';
import { tx } from '@/i18n/tx';

type InterviewDatesProps = {
  label: string;
  /** Left out where one time is wanted. */
  addText?: string;
  /** For the first, the second and so on. */
  placeholder: (number: number) => string;
  dates: readonly string[];
  onChange: (dates: string[]) => void;
  errorOf: (path: `dates.${number}`) => string | undefined;
};

/** Times that a company proposes, "DD.MM.YYYY HH:MM". One line is always there. */
export function InterviewDates({
  label,
  addText,
  placeholder,
  dates,
  onChange,
  errorOf,
}: InterviewDatesProps) {
  const [added, setAdded] = useState<number>();
  return (
    // biome-ignore lint/a11y/useSemanticElements: a legend would not share its line with the button
    <div role="group" aria-label={label} className="relative">
      <p className="mb-1.5 pr-24 text-ink-sub">
        <Caption>{label}</Caption>
      </p>
      <div className="space-y-2">
        {dates.map((date, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a date has no name but its place
          <div key={at} className="flex items-start gap-1">
            <DateTimeField
              fromNow
              autoFocus={at === added}
              className="min-w-0 flex-1 tabular-nums"
              aria-label={`${label} ${at + 1}`}
              placeholder={placeholder(at + 1)}
              value={date}
              onChange={(next) => onChange(dates.with(at, next))}
              error={errorOf(`dates.${at}`)}
            />
            {dates.length > 1 && (
              <IconButton
                icon={X}
                label={`${tx('Kaldır')}: ${at + 1}`}
                className="mt-1"
                onClick={() => onChange(dates.toSpliced(at, 1))}
              />
            )}
          </div>
        ))}
      </div>
      {addText && (
        <Button
          size="sm"
          tone="quiet"
          icon={Plus}
          className="absolute! -top-2.5 -right-2 text-accent-ink!"
          onClick={() => {
            setAdded(dates.length);
            onChange([...dates, '']);
          }}
        >
          {addText}
        </Button>
      )}
    </div>
  );
}
