/*
 * Holds the limits of `docStatusOf` and the counting of `countDocuments` in place, with dates
 * reckoned from today so that the cases do not age.
 */
import { expect, test } from 'vitest';
import { formatDay } from '@/utils/dates/crewDates';
import { countDocuments, docStatusOf } from './documentFigures';

const inDays = (days: number) => formatDay(new Date(Date.now() + days * 86_400_000));
const trained = (...ends: string[]) => ({
  trainingCertificates: ends.map((dateOfExpiry) => ({
    name: 'Cankurtarma araçları (survival craft)',
    dateOfExpiry,
  })),
});

// The nearest end decides: 500 and 31 days together give "warning". The limit of 30 belongs to
// "expired" already.
test.each([
  ['no record', null, 'none'],
  ['an empty record', {}, 'valid'],
  ['one that never ends', trained('Süresiz'), 'valid'],
  ['91 days left', trained(inDays(91)), 'valid'],
  ['31 days left', trained(inDays(500), inDays(31)), 'warning'],
  ['30 days left', trained(inDays(30)), 'expired'],
  ['a wallet that has ended', { walletInfo: { dateOfExpiry: inDays(-1) } }, 'expired'],
])('%s', (_case, record, status) => expect(docStatusOf(record)).toBe(status));

test('a document counts once, uploaded or known to the registry; one training may stand for two', () => {
  const documents = { passport: { hasFile: true }, seaman_book: {}, cv: {} };
  const gemiadamiData = { walletInfo: { dateOfExpiry: inDays(9) }, ...trained(inDays(9)) };
  // All three entries are present, yet the count is 2: `hasFile` is not asked for, and one of them
  // is not a required document.
  expect(countDocuments({ documents })).toBe(2);
  expect(countDocuments({ documents, gemiadamiData })).toBe(4);
});
