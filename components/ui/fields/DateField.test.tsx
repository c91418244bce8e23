/*
 * Checks the date mask through a small stateful parent, since the field shows only the value it is
 * given back. Besides the text, the caret is checked, because reformatting a controlled input can
 * throw it to the end.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { DateField } from './DateField';

function Form({ start = '' }) {
  const [date, setDate] = useState(start);
  return <DateField label="Geçerlilik" value={date} onChange={setDate} />;
}
const field = () => screen.getByRole<HTMLInputElement>('textbox', { name: 'Geçerlilik' });

test('a day is corrected in place, without the caret leaving it', async () => {
  const user = userEvent.setup();
  render(<Form />);
  await user.type(field(), '31122026');
  expect(field()).toHaveProperty('value', '31.12.2026');

  // The caret stands behind "31": Backspace takes the 1 and leaves it at 1, then the 0 makes "30".
  field().setSelectionRange(2, 2);
  await user.keyboard('{Backspace}');
  expect(field().selectionStart).toBe(1);
  await user.keyboard('0');
  expect(field()).toHaveProperty('value', '30.12.2026');
  expect(field().selectionStart).toBe(2);
});

test('a pasted date replaces what was there', async () => {
  const user = userEvent.setup();
  render(<Form start="31.12.2026" />);
  await user.click(field());
  // The pasted text is in ISO order and comes out day first.
  await user.paste('2027-01-05');
  expect(field()).toHaveProperty('value', '05.01.2027');
});
