/*
 * Gives the sections of the CV preview their common shapes: a titled block with optional count and
 * action, a dated list entry, and a row of labelled values. Period renders an li and so belongs in
 * a list that the caller supplies, while Values brings its own dl. Lines, times and values that
 * are missing are left out rather than shown blank.
 */
import type { ReactNode } from 'react';
import { Badge } from '@/components/ui/Badge';
import type { Icon } from '@/components/ui/theme/tones';

type CvBlockProps = {
  icon: Icon;
  title: string;
  count?: number;
  /**
   * Pushed to the right end of the heading. AboutBlock passes false while its text is edited, and
   * then no wrapper is drawn.
   */
  action?: ReactNode;
  children: ReactNode;
};

export const CvBlock = ({ icon: Glyph, title, count, action, children }: CvBlockProps) => (
  <section>
    <div className="mb-3.5 flex min-h-9 items-center gap-2.5">
      <Glyph aria-hidden className="size-5 shrink-0 text-violet-700 dark:text-violet-300" />
      <h3 className="min-w-0 text-h4">{title}</h3>
      {count && <Badge>{count}</Badge>}
      {action && <div className="ml-auto shrink-0">{action}</div>}
    </div>
    {children}
  </section>
);

/** One ship, job or school, with the time it took. */
export const Period = ({
  title,
  line,
  time,
  children,
}: {
  title: string | undefined;
  line: string | undefined;
  time: string | undefined;
  children?: ReactNode;
}) => (
  <li>
    <div className="flex items-start justify-between gap-4">
      <p className="wrap-break-word min-w-0 font-bold text-body/6">{title}</p>
      {time && <Badge className="tabular-nums">{time}</Badge>}
    </div>
    {line && <p className="wrap-break-word mt-0.5 text-sm">{line}</p>}
    {children}
  </li>
);

/**
 * The label doubles as the React key, so labels within one row must differ. ['Bitiş', date, 'red']
 * prints the date in the danger colour, whatever the date is.
 */
type Value = readonly [label: string, value: string | undefined, isRed?: 'red'];

/** Labelled values in a row; the missing ones are left out. */
export const Values = ({ values }: { values: readonly Value[] }) => (
  <dl className="mt-1.5 flex flex-wrap gap-x-5 gap-y-1 font-normal text-section">
    {values.map(
      ([label, value, isRed]) =>
        value && (
          <div key={label} className="flex min-w-0 gap-1.5">
            <dt className="text-ink-sub">{label}</dt>
            <dd className={`wrap-anywhere font-semibold tabular-nums ${isRed ? 'text-danger' : ''}`}>
              {value}
            </dd>
          </div>
        ),
    )}
  </dl>
);
