/*
 * Runs `editMasked` and `readPasted` against tables of texts. Each editing row plays one key
 * press: the text before it, what the browser made of it with the caret drawn in, and the masked
 * result with the caret drawn in again. Each paste row gives a text, a mask and the whole value
 * taken from it, or null.
 */
import { expect, test } from 'vitest';
import { editMasked, type Mask, readPasted } from './dateMask';

/** "|" marks the caret. */
const split = (text: string) => ({ text: text.replace('|', ''), caret: text.indexOf('|') });
/**
 * The inverse of `split`, so one string comparison checks both the text and the caret's place.
 */
const join = ({ text, caret }: { text: string; caret: number }) =>
  `${text.slice(0, caret)}|${text.slice(caret)}`;

/**
 * `before` carries no caret mark, because `editMasked` takes a caret only for the new text. Rows
 * without a mask run as "date".
 */
type Row = [name: string, before: string, after: string, inputType: string, expected: string, mask?: Mask];

test.each<Row>([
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
  ["the time, after one's own blank", '31.12.2026', '31.12.2026 |', 'insertText', '31.12.2026|', 'moment'],
  ['its first digit', '31.12.2026', '31.12.20261|', 'insertText', '31.12.2026 1|', 'moment'],
  ['a colon after one digit', '31.12.2026 9', '31.12.2026 9:|', 'insertText', '31.12.2026 09|', 'moment'],
  [
    'backspace on the blank',
    '31.12.2026 14',
    '31.12.2026|14',
    'deleteContentBackward',
    '31.12.2026| 14',
    'moment',
  ],
  ['a time of four digits', '14:3', '14:30|', 'insertText', '14:30|', 'time'],
])('%s', (_, before, after, inputType, expected, mask = 'date') => {
  // For "5." with the caret at 2, padding gives "05.", two digits stand before the caret, and the
  // mask yields "05|": the dot appears only once a third digit follows.
  expect(join(editMasked({ before, ...split(after), inputType }, mask))).toBe(expected);
});

// `as const` keeps the masks as literals, which `readPasted` needs for its `Mask` parameter.
// "14:00" gives null for a moment, since a clock counts only beside a date.
test.each([
  ['5.8.2026', 'date', '05.08.2026'],
  [' 05/08/2026 ', 'date', '05.08.2026'],
  ['2026-08-05T10:30:00Z', 'date', '05.08.2026'],
  ['05082026', 'date', '05.08.2026'],
  ['Bitiş: 31.12.2026', 'date', '31.12.2026'],
  ['süresiz', 'date', null],
  ['12.2026', 'date', null],
  ['2026-08-05T10:30', 'moment', '05.08.2026 10:30'],
  ['5.8.2026 saat 9:15', 'moment', '05.08.2026 09:15'],
  ['5.8.2026', 'moment', '05.08.2026'],
  ['14:00', 'moment', null],
  ['9:15', 'time', '09:15'],
] as const)('pasted %s into a %s', (text, mask, date) => {
  expect(readPasted(text, mask)).toBe(date);
});
