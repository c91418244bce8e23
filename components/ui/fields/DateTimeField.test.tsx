/*
 * Covers the two ways into the field, typing and the device's calendar, with a parent that holds
 * the value. The calendar is replaced by a stub, so the second test checks what is handed to it
 * and what becomes of its answer.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { DateTimeField } from './DateTimeField';

/**
 * The extra button gives the first test somewhere to move the focus, so that the field is left
 * with only a day in it.
 */
function Form() {
  const [moment, setMoment] = useState('');
  return (
    <>
      <DateTimeField label="Görüşme" value={moment} onChange={setMoment} fromNow />
      <button type="button">Ekle</button>
    </>
  );
}
const field = () => screen.getByRole<HTMLInputElement>('textbox', { name: 'Görüşme' });

test('is typed by halves, day and time', async () => {
  const user = userEvent.setup();
  render(<Form />);
  await user.type(field(), '5.1.2027');
  expect(field().value).toBe('05.01.2027');
  await user.click(screen.getByRole('button', { name: 'Ekle' }));
  // Typed after coming back: it joins the day already there, and the 9 is padded to "09".
  await user.type(field(), ' 9:30');
  expect(field().value).toBe('05.01.2027 09:30');

  // Only the 5 of "05" is replaced; the time behind it must survive.
  field().setSelectionRange(2, 2);
  await user.keyboard('{Backspace}6');
  expect(field().value).toBe('06.01.2027 09:30');
  expect(field().selectionStart).toBe(2);
});

test("is picked from the device's calendar, which begins now", async () => {
  // Only `Date` is faked, so real timers still serve user-event. Months count from 0: this is 4
  // January, 08:05.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 0, 4, 8, 5) });
  const calendar = { shown: '', min: '' };
  // A plain function, because `this` has to be the input. It notes what the calendar would open
  // with, then answers as if a moment had been picked.
  HTMLInputElement.prototype.showPicker = function () {
    Object.assign(calendar, { shown: this.value, min: this.min });
    fireEvent.change(this, { target: { value: '2027-06-15T14:00' } });
  };
  const user = userEvent.setup();
  render(<Form />);
  const open = () => user.click(screen.getByRole('button', { name: 'Takvimden seç' }));
  await open();
  expect(field().value).toBe('15.06.2027 14:00');
  expect(calendar).toEqual({ shown: '', min: '2027-01-04T08:05' });
  await open();
  // The second opening starts from the moment picked before, turned back into ISO form.
  expect(calendar.shown).toBe('2027-06-15T14:00');
  vi.useRealTimers();
});
