import { afterEach, expect, test, vi } from 'vitest';
import { calculateProgress } from './calculateProgress';
import { CREW_EXPIRY_FIELDS } from './crewRecord';
import { extractDocDatesFromUserData } from './extractDocDatesFromUserData';

const on = (day: number, month: number, year: number) =>
  vi.useFakeTimers({ now: new Date(year, month - 1, day, 12) });
afterEach(() => vi.useRealTimers());

const ABOARD = { vessel: 'Mavi' };

test.each([
  ['1.5.2025', { text: '2 Ay 1 Gün', color: 'bg-yellow-400', isCritical: false, daysLeft: 61 }],
  ['21.6.2025', { text: '10 Gün', color: 'bg-orange-500', isCritical: true, daysLeft: 10 }],
  ['1.7.2025', { text: 'SÜRE DOLDU', color: 'bg-red-600', isCritical: true, percent: 100 }],
  ['31.12.2024', { text: 'HENÜZ BAŞLAMADI', reason: 'future', daysLeft: 182 }],
])('a contract of six months from 01.01.2025, seen on %s', (today, expected) => {
  const [day, month, year] = today.split('.').map(Number);
  on(day!, month!, year!);
  expect(calculateProgress('01.01.2025', '6', ABOARD)).toMatchObject({
    ...expected,
    endDateStr: '01.07.2025',
  });
});

test('the percentage counts calendar days', () => {
  on(1, 5, 2025);
  expect(calculateProgress('01.01.2025', '6', ABOARD).percent).toBeCloseTo((120 / 181) * 100);
});

test.each<[string | number | undefined, string]>([
  ['', '01.07.2025'],
  [0, '01.07.2025'],
  ['0', '01.01.2025'],
  ['12 ay', '01.01.2026'],
])('%o months end on %s', (months, end) => {
  on(1, 1, 2025);
  expect(calculateProgress('01.01.2025', months, ABOARD).endDateStr).toBe(end);
});

test('a month later than 31 January is the last day of February', () => {
  on(1, 2, 2025);
  expect(calculateProgress('31.01.2025', 1, ABOARD).endDateStr).toBe('28.02.2025');
});

test.each(CREW_EXPIRY_FIELDS)('%s outranks the contract', (field) => {
  on(31, 12, 2026);
  const reasonOn = (date: string) =>
    calculateProgress('01.12.2026', '6', { ...ABOARD, [field]: date }).reason;
  expect(['30.12.2026', '31.12.2026', '16.03.2027', '01.04.2027'].map(reasonOn)).toEqual([
    'docs',
    'docs_warning_60',
    'docs_warning_90',
    'contract',
  ]);
});

test.each([
  ['01.01.2025', {}, 'İZİNDE'],
  ['', ABOARD, '-'],
  ['yakında', ABOARD, 'HATALI TARİH'],
])('joined "%s", %o: %s', (joinDate, crew, text) => {
  expect(calculateProgress(joinDate, '6', crew)).toMatchObject({ text, percent: 0, isCritical: false });
});

test.each([
  ['Survival Craft and Rescue Boats', ['stcwPSCRExp']],
  ['CANKURTARMA ARAÇLARINI KULLANMA YETERLİĞİ', ['stcwPSCRExp']],
  ['Denizde Kişisel Can Kurtarma Teknikleri', ['stcwSurvivalExp']],
  ['İLK YARDIM', ['stcwFirstAidExp']],
  ['Aşı Kartı', ['vaccinationExp']],
  ['Radar Kullanılması', []],
  ['Gemi Güvenlik Zabiti', ['stcwExp']],
])('the certificate %s dates %o', (name, fields) => {
  const gemiadamiData = { trainingCertificates: [{ name, dateOfExpiry: '01.01.2030' }] };
  expect(Object.keys(extractDocDatesFromUserData({ gemiadamiData }))).toEqual(fields);
});

test('the earliest of registry and verified documents wins; the general certificate keeps its first date', () => {
  const certificate = (name: string, dateOfExpiry: string) => ({ name, dateOfExpiry });
  expect(
    extractDocDatesFromUserData({
      gemiadamiData: {
        walletInfo: { dateOfExpiry: '05.05.2031' },
        trainingCertificates: [
          certificate('Pasaport', '01.06.2030'),
          certificate('STCW Genel', '02.02.2029'),
          certificate('Güvenlik Eğitimi', '03.03.2028'),
        ],
      },
      documents: {
        passport: { expiryDate: '01.01.2028', verificationStatus: 'verified' },
        seaman_book: { expiryDate: '01.01.2027', verificationStatus: 'pending' },
        cv: null,
      },
    }),
  ).toEqual({ seamanBookExp: '05.05.2031', passportExp: '01.01.2028', stcwExp: '02.02.2029' });
});
