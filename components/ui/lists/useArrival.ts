/*
 * Follows a card from one column to another, so that keyboard and screen reader users don't lose
 * it. `awaitArrival` stores the departure in a ref, which draws nothing; the layout effect then
 * compares it with each new `columns` and, on arrival, sets the message, scrolls to the card and
 * restores the focus.
 */
import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { tx } from '@/i18n/tx';
import type { BoardColumn } from './boardColumn';

type Departure = { id: string; from: string; step: -1 | 1 };

/** A card that changes its column is drawn anew there: it gets the focus back, and its place is said aloud. */
export function useArrival(columns: readonly BoardColumn[], board: RefObject<HTMLElement | null>) {
  const departed = useRef<Departure>(null);
  const [arrival, setArrival] = useState('');

  useLayoutEffect(() => {
    const moved = departed.current;
    const column = moved && columns.find(({ people }) => people.some(({ id }) => id === moved.id));
    // A card still in its old column, or in none, leaves the departure stored for a later change
    // of `columns`.
    if (!column || column.id === moved.from) return;
    departed.current = null;
    const { name } = column.people.find(({ id }) => id === moved.id)!;
    setArrival(tx('{name} artık {column} sütununda.', { name, column: column.title }));

    const cards = board.current!.querySelectorAll<HTMLElement>('[data-card]');
    const card = [...cards].find(({ dataset }) => dataset.card === moved.id)!;
    card.scrollIntoView({ block: 'nearest', inline: 'nearest' });
    if (document.activeElement !== document.body) return; // the reader has gone on
    const arrow = card.querySelector<HTMLElement>(`[data-step="${moved.step}"]`);
    // Without an arrow for the same `step`, the card's first arrow takes the focus.
    (arrow ?? card.querySelector<HTMLElement>('[data-step]'))?.focus({ preventScroll: true });
  }, [columns, board]);

  const awaitArrival = (departure: Departure) => {
    departed.current = departure;
  };
  return { arrival, awaitArrival };
}
