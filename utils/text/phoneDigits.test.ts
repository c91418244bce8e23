/*
 * Checks how phone numbers are grouped for display and which ones are whole enough to be stored.
 */
import { expect, test } from 'vitest';
import { groupPhoneDigits, isWholePhone, phoneDigits, storedPhone } from './phoneDigits';

// A leading 90 is dropped only when more than ten digits remain, so a lone "90" stays.
test.each([
  ['5321234567', '532 123 45 67'],
  ['05321234567', '532 123 45 67'],
  ['+90 532 123 45 67', '532 123 45 67'],
  ['0090 (532) 123-45-67', '532 123 45 67'],
  ['+90 0532 123 45 67', '532 123 45 67'],
  ['532 123 45 678', '532 123 45 67'],
  ['5321', '532 1'],
  ['90', '90'],
  ['0', '0'],
])('%s is shown as "%s"', (text, shown) => {
  expect(groupPhoneDigits(phoneDigits(text))).toBe(shown);
});

/** What the field holds after each key. */
const typed = (text: string) =>
  [...text].reduce((digits, key) => phoneDigits(groupPhoneDigits(digits) + key), '');

// Numbers from abroad need 8 to 15 digits after the plus: "+995 599" has 6 and the longest one 18,
// so neither is stored.
test.each([
  ['+995 599 12 34 56', '+995599123456'],
  ['00995 599 12 34 56', '+995599123456'],
  ['+372 512 3456', '+3725123456'],
  ['0090 532 123 45 67', '+905321234567'],
  ['+995 599', null],
  ['+995 599 12 34 56 78 90 12', null],
  ['532 123 45', null],
  ['0532 123 45 67', '+905321234567'],
])('%s is stored as %s, pasted or typed', (text, stored) => {
  // Typing regroups the field after each key, yet must end where pasting does.
  for (const digits of [phoneDigits(text), typed(text)])
    expect(isWholePhone(digits) ? storedPhone(digits) : null).toBe(stored);
});
