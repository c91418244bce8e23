/*
 * Checks the limits of each warning status, then the merging of an account's documents with its
 * registry record. Dates are written relative to the day of the run, because `getDocumentWarnings`
 * reads the real clock.
 */
import { expect, it } from 'vitest';
import { formatDay } from '@/utils/dates/crewDates';
import { getDocumentWarnings } from './documentWarnings';

const inDays = (days: number) => {
  const date = new Date();
  // `setDate` carries over month and year ends, also for negative days.
  date.setDate(date.getDate() + days);
  return formatDay(date);
};
const warningsFor = (account: Parameters<typeof getDocumentWarnings>[0]) =>
  getDocumentWarnings(account).map(({ id, status, daysRemaining }) => [id, status, daysRemaining]);

// Both sides of the nearer limits: 30 days are still critical, 31 are not, and 181 give no warning
// at all.
it.each([
  [-1, 'expired'],
  [0, 'critical'],
  [30, 'critical'],
  [31, 'warning'],
  [91, 'warning_120'],
  [180, 'warning_180'],
  [181, undefined],
])('%i days left: %s', (days, status) => {
  expect(getDocumentWarnings({ documents: { passport: { expiryDate: inDays(days) } } })[0]?.status).toBe(
    status,
  );
});

it('lists documents and what else the registry knows, most urgent first', () => {
  const nothing = { operations: [], definitions: [] };
  const gemiadamiData = {
    source: 'cloud-function' as const,
    verifiedAt: '',
    personalInfo: {},
    educationRecords: [],
    walletInfo: { dateOfExpiry: inDays(20) },
    trainingCertificates: [
      { name: 'Yangın Önleme', dateOfExpiry: inDays(40) },
      { name: 'Radar Gözlem', dateOfExpiry: inDays(100) },
    ],
    competences: [
      { ...nothing, validity: inDays(40) },
      { ...nothing, validity: inDays(-3) }, // the same title as the one before
      { ...nothing, validity: 'süresiz', stcwRule: 'II/1' },
    ],
  };
  // The visa is due tomorrow but missing from the result, since only required documents are looked
  // at.
  const documents = {
    seaman_book: { expiryDate: inDays(-400) }, // the registry knows better
    health_report: { expiryDate: 'süresiz' },
    passport: { expiryDate: inDays(-2) },
    visa_usa: { expiryDate: inDays(1) },
    cv: null,
  };
  // Both entries with 40 days keep the order in which they were built. "Radar Gözlem" keeps index
  // 1 although the certificate before it is left out.
  expect(warningsFor({ gemiadamiData, documents })).toEqual([
    ['passport', 'expired', -2],
    ['seaman_book', 'critical', 20],
    ['stcw_fire', 'warning', 40],
    ['official_comp_0', 'warning', 40],
    ['official_cert_1', 'warning_120', 100],
  ]);
  expect(warningsFor(null)).toEqual([]);
});
