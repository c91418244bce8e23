/*
 * Lays out one row: a narrow column with the marker and the rail, and the content beside it. The
 * rail fills the height below the marker and reaches a little past the row to meet the next one.
 */
import { memo, type ReactNode } from 'react';
import { Spinner } from '@/components/ui/Spinner';

/**
 * `none` leaves out the marker but keeps its column, so the content stays in line.
 */
type TimelineRowProps = { marker: 'spinner' | 'dot' | 'none'; isLast?: boolean; children: ReactNode };

/** A rail at the left joins what an assistant has done to what it says. */
export const TimelineRow = memo(({ marker, isLast, children }: TimelineRowProps) => (
  <div className="flex gap-2.5">
    <span aria-hidden className="flex w-3 shrink-0 flex-col items-center gap-1.5 pt-[7px]">
      {marker === 'spinner' && <Spinner className="size-3 text-blue-600 dark:text-blue-400" />}
      {marker === 'dot' && <i className="size-[7px] shrink-0 rounded-full bg-blue-600 dark:bg-blue-400" />}
      {!isLast && <i className="-mb-[5px] w-[1.5px] flex-1 rounded-full bg-line-strong" />}
    </span>
    <div className={`min-w-0 flex-1 ${isLast ? 'pb-0.5' : 'pb-3.5'}`}>{children}</div>
  </div>
));
