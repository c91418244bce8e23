import { createContext, type KeyboardEvent } from 'react';

type RowStops = { hasCurrent: boolean };

/** Set around a list whose rows are walked with the arrow keys: then only its current row takes a Tab stop. */
export const RowStops = createContext<RowStops | null>(null);

const STEPS: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, Home: -Infinity, End: Infinity };

/** For the element around the list. */
export function walkRows(event: KeyboardEvent<HTMLElement>) {
  const step = STEPS[event.key];
  const rows = [...event.currentTarget.querySelectorAll<HTMLElement>('[data-row-stop]')];
  const at = rows.indexOf(event.target as HTMLElement);
  if (!step || at < 0) return;
  event.preventDefault();
  rows[Math.min(rows.length - 1, Math.max(0, at + step))]!.focus();
}
