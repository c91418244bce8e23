import { expect, test } from 'vitest';
import { editDate, readPastedDate } from './dateMask';

/** "|" marks the caret. */
const split = (text: string) => ({ text: text.replace('|', ''), caret: text.indexOf('|') });
const join = ({ text, caret }: { text: string; caret: number }) =>
  `${text.slice(0, caret)}|${text.slice(caret)}`;

test.each([
  ['a digit after a full pair', '31', '311|', 'insertText', '31.1|'],
  ['a digit in the middle', '3.12', '31|.12', 'insertText', '31|.12'],
  ['letters', '31', '31a|', 'insertText', '31|'],
  ['a dot typed after one digit', '5', '5.|', 'insertText', '05|'],
  ['a slash typed after the month', '05.8', '05.8/|', 'insertText', '05.08|'],
  ['a digit too many', '31.12.2026', '317|.12.2026', 'insertText', '31|.12.2026'],
  ['backspace on a dot steps over it', '31.12', '31|12', 'deleteContentBackward', '31|.12'],
  ['delete on a dot steps over it', '31.12', '31|12', 'deleteContentForward', '31.|12'],
  ['backspace after the first digit of the month', '31.1', '31.|', 'deleteContentBackward', '31|'],
  ['a selection cut out', '31.12.2026', '|2026', 'deleteByCut', '|20.26'],
])('%s', (_, before, after, inputType, expected) => {
  expect(join(editDate({ before, ...split(after), inputType }))).toBe(expected);
});

test.each([
  ['5.8.2026', '05.08.2026'],
  [' 05/08/2026 ', '05.08.2026'],
  ['2026-08-05T10:30:00Z', '05.08.2026'],
  ['05082026', '05.08.2026'],
  ['Bitiş: 31.12.2026', '31.12.2026'],
  ['süresiz', null],
  ['12.2026', null],
])('pasted %s', (text, date) => {
  expect(readPastedDate(text)).toBe(date);
});
