import { expect, test } from 'vitest';
import { groupPhoneDigits, isWholePhone, phoneDigits, storedPhone } from './phoneDigits';

test.each([
  ['5321234567', '532 123 45 67'],
  ['05321234567', '532 123 45 67'],
  ['+90 532 123 45 67', '532 123 45 67'],
  ['0090 (532) 123-45-67', '532 123 45 67'],
  ['+90 0532 123 45 67', '532 123 45 67'],
  ['532 123 45 678', '532 123 45 67'],
  ['5321', '532 1'],
  ['90', '90'],
  ['0', ''],
])('%s is shown as "%s"', (typed, shown) => {
  expect(groupPhoneDigits(phoneDigits(typed))).toBe(shown);
});

test.each([
  ['+995 599 12 34 56', '+995599123456'],
  ['00995 599 12 34 56', '+995599123456'],
  ['+372 512 3456', '+3725123456'],
  ['0090 532 123 45 67', '+905321234567'],
  ['+995 599', null],
  ['+995 599 12 34 56 78 90 12', null],
  ['532 123 45', null],
])('%s is stored as %s', (typed, stored) => {
  const digits = phoneDigits(typed);
  expect(isWholePhone(digits) ? storedPhone(digits) : null).toBe(stored);
});
