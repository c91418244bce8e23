/*
 * Pins down the date arithmetic and the choice of sources in documentCheck with the clock held
 * still. The first table turns texts into day counts, the second looks at one check of one
 * applicant, and the last test covers the verdict over a whole list.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  type CheckedApplicant,
  getCriticalDocuments,
  getDaysUntilExpiry,
  getOverallDocumentStatus,
  validateCandidateDocuments,
} from './documentCheck';

// Months count from zero, so this is 1 August 2026, late in the local evening. The hour shows that
// calendar days are counted: a date of today still gives 0 at 23:30.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 7, 1, 23, 30) }));
afterEach(() => void vi.useRealTimers());

// A month alone runs to its last day, so '08/2026' means 31 August, 30 days away. Mixed
// separators, short years, single digits and days that do not exist give undefined.
test.each([
  ['01.08.2026', 0],
  ['31/07/2026', -1],
  ['2026-08-15', 14],
  ['08/2026', 30],
  ['2026-12', 152],
  ['5.8.2026', undefined],
  ['15.08.26', undefined],
  ['15.08/2026', undefined],
  ['31.02.2027', undefined],
  ['13/2026', undefined],
  ['2026-08-15T10:00', undefined],
  [20260815, undefined],
])('%s is so many days away', (text, days) => {
  expect(getDaysUntilExpiry(text)).toBe(days);
});

/**
 * Undefined when the check was left out of the result.
 */
const checkOf = (applicant: CheckedApplicant, name: string) =>
  validateCandidateDocuments(applicant).find((one) => one.name === name);
const certificate = (name: string, dateOfExpiry?: string) => ({ name, dateOfExpiry });

// Only the named fields are compared. In the fire case the undated 'Yangın' is the first match, so
// the later 'Fire' is not used and the date comes from stcw_fire, 31 days away.
test.each<[string, CheckedApplicant, string, object | undefined]>([
  [
    '90 days',
    { documents: { passport: { expiryDate: '30.10.2026' } } },
    'passport',
    { status: 'expiring_soon', daysLeft: 90 },
  ],
  [
    '91 days',
    { documents: { passport: { expDate: '31.10.2026' } } },
    'passport',
    { status: 'valid', daysLeft: 91 },
  ],
  [
    'what waits for its review does not count',
    {
      documents: { passport: { expiryDate: '01.01.2030', verificationStatus: 'pending' } },
      gemiadamiData: { passportInfo: { dateOfExpiry: '01.07.2026' } },
    },
    'passport',
    { status: 'expired', expiryDate: '01.07.2026' },
  ],
  [
    'capitals with a dotted İ',
    { gemiadamiData: { trainingCertificates: [certificate('TEMEL İLKYARDIM', '01.01.2030')] } },
    'stcwFirstAid',
    { status: 'valid' },
  ],
  [
    'the first certificate that fits, even without a date',
    {
      documents: { stcw_fire: { expiryDate: '01.09.2026' } },
      gemiadamiData: { trainingCertificates: [certificate('Yangın'), certificate('Fire', '01.01.2030')] },
    },
    'stcwFire',
    { status: 'expiring_soon' },
  ],
  [
    'an unreadable date is kept',
    { documents: { health_report: { expiryDate: 'süresiz' } } },
    'medical',
    { status: 'missing', expiryDate: 'süresiz' },
  ],
  ['no visa is no fault', {}, 'visa', undefined],
])('%s', (_, applicant, name, expected) => {
  const found = checkOf(applicant, name);
  if (expected) expect(found).toMatchObject(expected);
  else expect(found).toBeUndefined();
});

// Seven of the nine checks are reported even when nothing is found; visa and tanker are not. With
// one paper expired and six missing, the verdict is expired and all seven are critical.
test('the worst decides; what is missing or past has to be renewed', () => {
  const none = validateCandidateDocuments({});
  expect(none).toHaveLength(7);
  expect(getOverallDocumentStatus(none)).toBe('missing');
  const past = validateCandidateDocuments({ documents: { seaman_book: { expiryDate: '31.07.2026' } } });
  expect(getOverallDocumentStatus(past)).toBe('expired');
  expect(getCriticalDocuments(past)).toHaveLength(7);
  expect(getOverallDocumentStatus([])).toBe('valid');
});
