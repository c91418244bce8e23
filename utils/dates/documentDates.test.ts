/*
 * Checks how the date helpers work together when today is fixed: the automatic expiry of an
 * upload, the days left until a written date, and the expiry dates taken from a registry record.
 * The first two tables set the clock through `at`; the third needs no clock.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { autoExpiryDate } from '@/utils/documents/autoExpiryDate';
import { registryExpiryFor } from '@/utils/documents/registryExpiryFor';
import { getDaysRemaining, parseTRDate } from './trDate';

// Without this the faked day would carry over into the tests that follow.
afterEach(() => vi.useRealTimers());
/**
 * Only `Date` is replaced, so timers keep running as usual. Months count from 0 here.
 */
const at = (...moment: [number, number, number, number?]) =>
  vi.useFakeTimers({ now: new Date(...moment), toFake: ['Date'] });

// A day that the target month lacks runs on into the next one: 31 January plus one month is 31
// February, which in 2026 becomes 3 March.
test.each([
  ['criminal_record', [2026, 0, 31], '03.03.2026'],
  ['criminal_record', [2026, 2, 15], '15.04.2026'],
  ['vaccine_card', [2028, 1, 29], '01.03.2038'],
  ['yellow_fever', [2026, 0, 1], null],
  ['passport', [2026, 0, 1], null],
] as const)('%s, uploaded on %j, is good until %s', (type, [year, month, day], expiry) => {
  at(year, month, day, 23);
  expect(autoExpiryDate(type)).toBe(expiry);
});

// 31.02.2027 is read as 3 March, hence 31 + 28 + 3 = 62 days.
test.each([
  ['31.12.2026', 0],
  ['30.12.2026', -1],
  ['01.01.2027', 1],
  ['31.02.2027', 62],
  ['süresiz', null],
  ['5.3', null],
  ['a.b.c', null],
  [undefined, null],
])('late on the last day of 2026, %s is %s days away', (text, days) => {
  // An hour before midnight, tomorrow must still count as 1 and today as 0.
  at(2026, 11, 31, 23);
  expect(getDaysRemaining(text)).toBe(days);
  expect(parseTRDate(text) === null).toBe(days === null);
});

const training = (name: string, dateOfExpiry?: string, internationalName?: string) => ({
  name,
  ...(dateOfExpiry && { dateOfExpiry }),
  ...(internationalName && { internationalName }),
});
/**
 * The first certificate has no date, so first aid must get its date from the second one of the
 * same name.
 */
const record = {
  walletInfo: { dateOfExpiry: '01.01.2030' },
  trainingCertificates: [
    training('İLK YARDIM'),
    training('İLK YARDIM', '02.01.2030'),
    training('', '03.01.2030', 'Advanced Fire Fighting'),
    training('Survival Craft and Rescue Boats', '04.01.2030'),
    training('Denizde Kişisel Can Kurtarma Teknikleri', '05.01.2030'),
  ],
};
test.each([
  ['seaman_book', '01.01.2030'],
  ['first_aid', '02.01.2030'],
  ['stcw_fire', '03.01.2030'],
  ['stcw_pscrb', '04.01.2030'],
  ['stcw_survival', '04.01.2030'],
  ['stcw_pssr', null],
  ['coc', null],
])('the registry dates %s: %s', (type, date) => expect(registryExpiryFor(type, record)).toBe(date));
