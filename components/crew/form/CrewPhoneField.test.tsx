/*
 * Types into the phone field with real key events and compares text and caret together, the "|" in
 * an expected value marking the caret.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { CrewPhoneField } from './CrewPhoneField';

/**
 * The field is controlled, so it needs an owner that gives each change back as `value`.
 */
function Phone({ start }: { start: string }) {
  const [phone, setPhone] = useState(start);
  return <CrewPhoneField label="Telefon" value={phone} onChange={setPhone} />;
}

// In the fourth case eight steps left put the caret behind "+90 532 1"; the 1 goes and 7 takes its
// place.
test.each([
  ['+90', '05321112233', '+90 532 111 22 33|'],
  ['+90', '{ArrowLeft>3/}5321112233', '+90 532 111 22 33|'],
  ['+90', '+995 555 12', '+995 555 12|'],
  ['+90 532 111 22 33', '{ArrowLeft>8/}{Backspace}7', '+90 532 7|11 22 33'],
  ['+90 532 111 22 33', '{ArrowLeft>5/}{Backspace}', '+90 532 111| 22 33'],
])('%s, then %s', async (start, keys, expected) => {
  render(<Phone start={start} />);
  const field = screen.getByLabelText<HTMLInputElement>('Telefon');
  await userEvent.type(field, keys);
  const { value, selectionStart } = field;
  expect(`${value.slice(0, selectionStart!)}|${value.slice(selectionStart!)}`).toBe(expected);
});
