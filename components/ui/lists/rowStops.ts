import { createContext, type KeyboardEvent } from 'react';
import { walkStops } from '@/components/ui/walkStops';

type RowStops = { hasCurrent: boolean };

/** Set around a list whose rows are walked with the arrow keys: then only its current row takes a Tab stop. */
export const RowStops = createContext<RowStops | null>(null);

/** Hides the rows from the step that the browser takes after this event. */
function passBy(rows: HTMLElement[]) {
  const before = rows.map(({ tabIndex }) => tabIndex);
  for (const row of rows) row.tabIndex = -1;
  setTimeout(() => {
    for (const [at, row] of rows.entries()) row.tabIndex = before[at]!;
  });
}

/** For the element around the list. Tab leaves the list from any row, also while none is the current one. */
export function walkRows(event: KeyboardEvent<HTMLElement>) {
  const rows = [...event.currentTarget.querySelectorAll<HTMLElement>('[data-row-stop]')];
  if (event.key === 'Tab' && rows.includes(event.target as HTMLElement)) passBy(rows);
  else walkStops(event, rows, 'down');
}
