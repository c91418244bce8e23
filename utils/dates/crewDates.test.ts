/*
 * Checks the reading, counting and display of dates, and the phone formatter beside them. The
 * clock stands still, since the day counts start from now.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { formatTurkishPhoneNumber, isPhoneEmpty } from '@/utils/text/formatTurkishPhoneNumber';
import {
  daysUntil,
  formatExpiry,
  formatTurkishDate,
  getDaysLeft,
  isDateExpired,
  parseExpiry,
  writtenDay,
} from './crewDates';

// The last afternoon of a year: tomorrow changes day, month and year at once, and a count by hours
// would differ from one by calendar days.
beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 11, 31, 15, 30) }));
afterEach(() => vi.useRealTimers());

// In "01/30/2027" the 30 can be no month, so the month comes first. Texts without a date are
// infinitely far away and thus not expired.
test.each([
  ['31.12.2026', 0],
  ['1.1.2027', 1],
  ['30.12.2026', -1],
  ['30.01.27', 30],
  ['2027-01-30', 30],
  ['01/30/2027', 30],
  ['30/01/2027', 30],
  [new Date(2027, 0, 30, 9).toISOString(), 30],
  ['31.11.2026', -30], // the 31st of November is the 1st of December
  ['', Number.POSITIVE_INFINITY],
  ['süresiz', Number.POSITIVE_INFINITY],
  ['Rapor 5', Number.POSITIVE_INFINITY],
])('%s is %d days away', (text, days) => {
  expect(getDaysLeft(text)).toBe(days);
  expect(isDateExpired(text)).toBe(days < 0);
});

// Of an ISO text only the day at its start is read, so 23:00 UTC cannot move it to the next day. A
// year of two digits is refused here, unlike in getDaysLeft.
test.each<[unknown, string | null]>([
  ['5.8.2026', '05.08.2026'],
  ['2026-08-05T23:00:00Z', '05.08.2026'],
  [{ seconds: new Date(2026, 7, 5).getTime() / 1000, nanoseconds: 0 }, '05.08.2026'],
  ['05.08.26', null],
  ['', null],
  [null, null],
])('the expiry %o reads %s', (value, text) => {
  expect(formatExpiry(value)).toBe(text);
});

// "31.2.2027" would run over to 3 March; 3 is not the typed 31, so the text is kept.
test.each([
  ['5.8.2026', '05.08.2026'],
  ['5/8/26', '05.08.2026'],
  ['2026-08-05T10:00:00', '05.08.2026'],
  ['31.11.2026', '31.11.2026'], // a typing error is the user's to mend
  ['31.2.2027', '31.2.2027'],
  ['süresiz', 'süresiz'],
  ['', ''],
])('the stored date %s stands in a form as %s', (stored, shown) => {
  expect(writtenDay(stored)).toBe(shown);
});

test('days until a date at midnight are calendar days', () => {
  // Midnight today is 15.5 hours ago, which rounds up to -0, and `toBe` tells that from 0. The
  // next case is 32.5 hours ahead and rounds up to 2.
  expect(daysUntil('31.12.2026')).toBe(0);
  expect(daysUntil(parseExpiry('02.01.2027'))).toBe(2);
});

test.each([
  ['2024-05-10', '10.05.2024'],
  ['10/05/2024', '10.05.2024'],
  ['100', '10.0'],
  ['2024-', '20.24'],
])('the date %s is shown as %s', (typed, shown) => {
  expect(formatTurkishDate(typed)).toBe(shown);
});

test.each([
  ['0532 123 45 67', '+90 532 123 45 67'],
  ['90 532 123 45 67', '+90 532 123 45 67'],
  ['+90 532 123 45 67', '+90 532 123 45 67'],
  ['+90 0532 123 45 67', '+90 532 123 45 67'],
  ['0090 532 123 45 67', '+90 532 123 45 67'],
  ['532', '+90 532'],
  ['', '+90'],
  ['+9', '+9'],
  ['+995 555 12 34 56', '+995 555 12 34 56'],
])('the phone number %s is shown as %s', (typed, shown) => {
  expect(formatTurkishPhoneNumber(typed)).toBe(shown);
});

test('a number typed key by key after the country code', () => {
  let field = '+90';
  // Each key is added to the text already formatted, so the formatter has to cope with its own
  // output and drop the 0 after "+90".
  for (const key of '05321112233') field = formatTurkishPhoneNumber(field + key);
  expect(field).toBe('+90 532 111 22 33');
  expect(['', '+', '+9', '+90', '+90 5'].map(isPhoneEmpty)).toEqual([true, true, true, true, false]);
});
