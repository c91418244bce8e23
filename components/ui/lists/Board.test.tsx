/*
 * Checks that a moved card takes the focus along and is announced, and that a refused move changes
 * nothing. `Applicants` plays the parent: it keeps each person's stage in state and builds the
 * columns from it, so a card moves only when that state changes. The tests press the cards'
 * buttons and then read the page by roles and accessible names.
 */
import { render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { Board } from './Board';

const STAGES = ['Başvuru', 'Teklif', 'Kabul'];
const colors = { dot: '#94a3b8', color: '#64748b', bg: '#f1f5f9', darkBg: '#171717' };

/** Refuses the move of whoever is called Murat. */
function Applicants() {
  const [places, setPlaces] = useState<Record<string, string>>({ Selin: 'Başvuru', Murat: 'Başvuru' });
  return (
    <Board
      label="Süreç"
      empty="Aday yok"
      columns={STAGES.map((title) => ({
        ...colors,
        id: title,
        title,
        people: Object.keys(places)
          .filter((name) => places[name] === title)
          .map((name) => ({ id: name, name })),
      }))}
      onOpen={() => {}}
      onMove={async (id, stage) => {
        // Puts the answer after the call has returned, apart from the key press that asked for it.
        await Promise.resolve();
        // A refusal is a promise that ends without a change, not one that rejects.
        if (id !== 'Murat') setPlaces({ ...places, [id]: stage });
      }}
    />
  );
}

/**
 * A column's name holds its count, as in "Teklif, 1", so the pattern stops at the comma. A column
 * without cards gives an empty array.
 */
const peopleIn = (stage: string) =>
  within(screen.getByRole('region', { name: new RegExp(`^${stage},`) }))
    .queryAllByRole('listitem')
    .map((card) => card.dataset.card);
const focused = () => document.activeElement?.getAttribute('aria-label');

test('a card goes on by the same key, keeps the focus and tells where it is', async () => {
  render(<Applicants />);
  screen.getByRole('button', { name: 'Selin, Teklif sütununa taşı' }).focus();
  await userEvent.keyboard('{Enter}');
  await expect.poll(() => peopleIn('Teklif')).toEqual(['Selin']);
  // The focused button now offers the step after Teklif.
  expect(focused()).toBe('Selin, Kabul sütununa taşı');
  screen.getByText('Selin artık Teklif sütununda.');

  await userEvent.keyboard('{Enter}');
  await expect.poll(() => peopleIn('Kabul')).toEqual(['Selin']);
  expect(focused()).toBe('Selin, Teklif sütununa taşı'); // there is no way on
});

test('a refused move leaves card and focus where they are', async () => {
  render(<Applicants />);
  const next = screen.getByRole('button', { name: 'Murat, Teklif sütununa taşı' });
  await userEvent.click(next);
  // Wait for the move to end before looking at place and focus.
  await expect.poll(() => next.ariaBusy).toBeNull();
  expect(peopleIn('Başvuru')).toEqual(['Selin', 'Murat']);
  expect(document.activeElement).toBe(next);
});
