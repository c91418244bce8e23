import { createContext, type KeyboardEvent } from 'react';
import { walkStops } from '@/components/ui/walkStops';

type RowStops = { hasCurrent: boolean };

/** Set around a list whose rows are walked with the arrow keys: then only its current row takes a Tab stop. */
export const RowStops = createContext<RowStops | null>(null);

/** For the element around the list. */
export const walkRows = (event: KeyboardEvent<HTMLElement>) =>
  walkStops(event, [...event.currentTarget.querySelectorAll<HTMLElement>('[data-row-stop]')], 'down');
