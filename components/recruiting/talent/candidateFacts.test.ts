/*
 * Pins down how dates of papers are judged and counted and how languages are listed, with the
 * clock fixed so that day counts stay the same on every run.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { endingPapers, languagesOf, validityOf } from './candidateFacts';

// Months count from 0, so this is 31 December 2026 at 15:00 local time. Only Date is faked; timers
// keep running as usual.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 11, 31, 15), toFake: ['Date'] }));
afterEach(() => vi.useRealTimers());

// The pairs sit on the borders: 89 days is soon and 90 is later, 179 is later and 180 is good. The
// last day itself still counts as 0 days left, even in the afternoon.
test.each([
  ['30.12.2026', 'expired', '30.12.2026 · doldu'],
  ['31.12.2026', 'soon', '31.12.2026 · 0 gün'],
  ['30.03.2027', 'soon', '30.03.2027 · 89 gün'],
  ['31.03.2027', 'later', '31.03.2027 · 90 gün'],
  ['2027-06-28', 'later', '28.06.2027 · 179 gün'],
  ['29.06.2027', 'good', '29.06.2027'],
  ['süresiz', 'fine', 'Tarih yok'],
  [null, 'fine', 'Tarih yok'],
])('a paper good until %s is %s: %s', (date, look, text) => expect(validityOf(date)).toEqual({ look, text }));

test('papers that end within 90 days are counted, also those that have ended', () => {
  const [past, today, far] = ['01.01.2020', '31.12.2026', '01.01.2030'].map((expiryDate) => ({ expiryDate }));
  const trainingCertificates = [{ dateOfExpiry: '01.02.2027' }, { dateOfExpiry: 'süresiz' }, {}];
  // The ended passport and the paper ending today count; the one from 2030 does not.
  expect(endingPapers({ id: 'a', documents: { passport: past!, coc: today!, stcw_fire: far! } })).toBe(2);
  // Only 1 February, 32 days away, counts; unreadable and missing dates are passed over.
  expect(endingPapers({ id: 'a', gemiadamiData: { trainingCertificates } })).toBe(1);
  expect(endingPapers({ id: 'a', documents: { stcw_fire: far! } })).toBe(0);
  // Undefined differs from 0: a cv is not counted, and a passport without a date leaves nothing to
  // judge.
  expect(endingPapers({ id: 'a', documents: { cv: past!, passport: {} } })).toBeUndefined();
});

test('a list of languages decides alone, even an empty one', () => {
  // An entry without a level keeps its bare name, and one without a name is dropped.
  const languages = [{ name: 'İngilizce', level: 'C1' }, { name: 'Rusça' }, {}];
  expect(languagesOf({ id: 'a', englishLevel: 'A1', languages })).toEqual(['İngilizce: C1', 'Rusça']);
  expect(languagesOf({ id: 'a', englishLevel: 'A1', languages: [] })).toEqual([]);
  expect(languagesOf({ id: 'a', englishLevel: 'B2' })).toEqual(['İngilizce: B2']);
});
