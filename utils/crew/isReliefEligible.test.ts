/*
 * Checks on which day a member on board becomes due for relief, with the clock held still. The
 * cases sit on both sides of the limit of 30 days.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { isReliefEligible } from './isReliefEligible';

// Months count from 0 here: it is 2 July 2025, so 1 August is exactly 30 days away.
beforeEach(() => vi.useFakeTimers({ now: new Date(2025, 6, 2, 15) }));
afterEach(() => vi.useRealTimers());

const ON_BOARD = { vessel: 'M/V DENİZ' };

// Six months from 1 February end on 1 August, just within the limit; "12 ay" is read as 12 and
// ends a year later.
test.each([
  ['on leave, whatever the dates', { vessel: '', passportExp: '01.01.2020' }, false],
  ['without any date', ON_BOARD, false],
  ['a paper for 30 more days', { ...ON_BOARD, visaExp: '01.08.2025' }, true],
  ['a paper for 31 more days', { ...ON_BOARD, visaExp: '2025-08-02' }, false],
  ['a paper that ended a year ago', { ...ON_BOARD, medicalExp: '02.07.2024' }, true],
  ['six months by default', { ...ON_BOARD, joinDate: '01.02.2025' }, true],
  ['six months for "0"', { ...ON_BOARD, joinDate: '2025-02-01', contractMonths: '0' }, true],
  ['a text that begins with 12', { ...ON_BOARD, joinDate: '01.02.2025', contractMonths: '12 ay' }, false],
  ['a joining date that is none', { ...ON_BOARD, joinDate: 'yakında', contractMonths: '1' }, false],
])('relief, %s', (_, member, isDue) => {
  expect(isReliefEligible(member)).toBe(isDue);
});

test('a contract that ends on the 31st of a shorter month runs over', () => {
  vi.setSystemTime(new Date(2025, 0, 31));
  // 31 February becomes 3 March: 31 days from 31 January, 30 from 1 February.
  const contract = { ...ON_BOARD, joinDate: '31.01.2025', contractMonths: '1' }; // until 3 March
  expect(isReliefEligible(contract)).toBe(false);
  vi.setSystemTime(new Date(2025, 1, 1));
  expect(isReliefEligible(contract)).toBe(true);
});
