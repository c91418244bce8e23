/*
 * Checks which first day proposedDuty offers for contracts that have ended, still run or do not
 * exist.
 */
import { expect, test, vi } from 'vitest';
import { proposedDuty } from './proposedDuty';

// Six months apply unless a row says otherwise: begun in April they are over by the end of
// December, begun in mid-September they are not.
test.each([
  ['one that has ended leaves the day to be filled in', { joinDate: '01.04.2026' }, ''],
  ['also with a length in words', { joinDate: '2026-11-30', contractMonths: '1 ay' }, ''],
  ['one that still runs goes on', { joinDate: '2026-09-15' }, '15.09.2026'],
  ['on board the day is not shown, and stays', { joinDate: '01.04.2026', vessel: 'M/V A' }, '01.04.2026'],
  ['none begins today', {}, '31.12.2026'],
])('contract: %s', (_, member, joinDate) => {
  // Noon UTC keeps the expected day clear of midnight.
  vi.setSystemTime('2026-12-31T12:00:00Z');
  expect(proposedDuty({ id: 'x', contractMonths: '6', ...member }).joinDate).toBe(joinDate);
});
