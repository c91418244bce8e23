/*
 * Runs Picker in a small form that holds the chosen value, and checks two things from the user's
 * side: that the search copes with Turkish letters, and that the list can be worked by keyboard
 * alone. Elements are looked up by role and accessible name, so renaming a label breaks the
 * lookups.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { Router, RouterContext } from '@/router';
import { Picker } from './Picker';

const PORTS = [
  { value: '1', label: 'Çeşme', detail: 'İzmir' },
  { value: '2', label: 'Iğdır' },
  { value: '3', label: 'İskenderun', disabled: true },
  { value: '4', label: 'Ünye', detail: 'Ordu' },
  { value: '5', label: 'Gemlik' },
];

function Form() {
  const [port, setPort] = useState('1');
  return (
    <RouterContext value={new Router('/', false)}>
      <Picker label="Liman" options={PORTS} value={port} onChange={setPort} />
    </RouterContext>
  );
}
const field = () => screen.getByRole('combobox', { name: 'Liman' });
/**
 * Label and detail come out joined without a space, hence "Çeşmeİzmir" below.
 */
const found = () => screen.queryAllByRole('option').map((option) => option.textContent);

test('finds Turkish names however they are typed', async () => {
  const user = userEvent.setup();
  render(<Form />);
  await user.click(field());
  const search = await screen.findByRole('combobox', { name: 'Ara...' });
  for (const [query, names] of [
    ['cesme', ['Çeşmeİzmir']],
    ['IĞDIR', ['Iğdır']],
    ['igdir', ['Iğdır']],
    ['izmir çe', ['Çeşmeİzmir']],
    ['UNYE', ['ÜnyeOrdu']],
    ['rize', []],
  ] as const) {
    // Typing appends, so the query before has to go first.
    await user.clear(search);
    await user.type(search, query);
    expect(found(), query).toEqual(names);
  }
  // Relies on the last query, "rize", having left the list empty.
  expect(screen.getByRole('status').textContent).toBe('Sonuç bulunamadı');
});

test('is worked by keyboard, past what cannot be chosen', async () => {
  const user = userEvent.setup();
  render(<Form />);
  field().focus();
  await user.keyboard('{Enter}');
  await screen.findByRole('listbox', { name: 'Liman' });
  // From the chosen Çeşme the mark goes to Iğdır, then over the disabled İskenderun to Ünye.
  await user.keyboard('{ArrowDown}{ArrowDown}{Enter}');
  expect(field().textContent).toBe('Ünye');
  await expect.poll(() => screen.queryByRole('listbox')).toBeNull();
  expect(document.activeElement).toBe(field());
});
