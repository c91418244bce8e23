import { expect, test } from 'vitest';
import { groupPhoneDigits, phoneDigits } from './phoneDigits';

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
