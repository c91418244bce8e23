/*
 * Runs the field inside a form inside a sheet, because both of those react to keys that the list
 * uses. The single test walks one session through marking, choosing, typing on, closing and
 * sending, so each step depends on the state left by the one before.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { Sheet } from '@/components/ui/overlays/Sheet';
import { Router, RouterContext } from '@/router';
import { ComboField } from './ComboField';

const TYPES = ['Bulk Carrier', 'Oil Tanker', 'Ro-Ro'].map((name) => ({ value: name, label: name }));
const closed = vi.fn();
const sent = vi.fn();

function ShipSheet() {
  const [type, setType] = useState('');
  return (
    <RouterContext value={new Router('/', false)}>
      <Sheet open onClose={closed} title="Gemi">
        <form
          onSubmit={(event) => {
            event.preventDefault();
            sent(type);
          }}
        >
          <ComboField label="Gemi Tipi" options={TYPES} value={type} onChange={setType} />
        </form>
      </Sheet>
    </RouterContext>
  );
}
const field = () => screen.getByRole<HTMLInputElement>('combobox', { name: 'Gemi Tipi' });
/**
 * Follows `aria-activedescendant` to the option it names, as a screen reader would; undefined when
 * nothing is marked.
 */
const marked = () =>
  document.getElementById(field().getAttribute('aria-activedescendant') ?? '')?.textContent;

test('takes any text, and a usual answer by keyboard', async () => {
  const user = userEvent.setup();
  render(<ShipSheet />);
  await user.click(await screen.findByRole('combobox', { name: 'Gemi Tipi' }));
  await user.keyboard('{ArrowDown}');
  await screen.findByRole('listbox', { name: 'Gemi Tipi' });
  expect(marked()).toBeUndefined();
  // The first press only opened the list; these two go to the first option and then to the second.
  await user.keyboard('{ArrowDown}{ArrowDown}');
  expect(marked()).toBe('Oil Tanker');
  await user.keyboard('{Enter}');
  expect(field().value).toBe('Oil Tanker');
  expect(sent).not.toHaveBeenCalled();

  // The text no longer equals an option, yet it is kept, and typing opens the list again.
  await user.keyboard(' (küçük)');
  expect(field().getAttribute('aria-expanded')).toBe('true');
  await user.keyboard('{Escape}');
  expect(field().getAttribute('aria-expanded')).toBe('false');
  expect(closed).not.toHaveBeenCalled();

  // With the list closed, Enter reaches the form. Exactly one call also proves that the Enter that
  // chose an option sent nothing.
  await user.keyboard('{Enter}');
  expect(sent.mock.calls).toEqual([['Oil Tanker (küçük)']]);
});
