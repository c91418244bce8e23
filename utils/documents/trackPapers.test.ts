/*
 * Checks how `trackPapers` sorts, counts and labels an account's papers. Uploaded entries and
 * registry data go in together; out come the own papers, the separate official records and the
 * missing titles. Expiry dates are computed from today, so the expected day counts hold whenever
 * the tests run.
 */
import { expect, it } from 'vitest';
import { formatDay } from '@/utils/dates/crewDates';
import { trackPapers } from './trackPapers';

const inDays = (days: number) => {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return formatDay(date);
};

it('an empty account misses every paper', () => {
  const { missing, uploaded, records, count } = trackPapers({});
  // 17 is the size of the whole catalogue, so it changes with every document type added or
  // removed.
  expect([missing.length, uploaded, records, count('valid', 'no_date')]).toEqual([17, [], [], 0]);
});

it('lists the most urgent first; within a period the catalogue decides, not the day', () => {
  const { uploaded, missing, count } = trackPapers({
    documents: {
      passport: { expiryDate: inDays(180) },
      health_report: { expiryDate: inDays(91) },
      vaccine_card: { expiryDate: 'süresiz' },
      visa_usa: { expiryDate: inDays(0), source: 'company' },
      coc: { expiryDate: inDays(271) },
      sea_service: { expiryDate: inDays(-1) },
      criminal_record: null,
      visa_schengen: { expiryDate: inDays(400), verificationStatus: 'rejected' },
    },
  });
  // 180 days stands before 91 because both fall into the six-month period and the sort keeps
  // catalogue order among equals. A paper ending today has 0 days left and is not yet expired.
  expect(uploaded.map(({ title, days, status }) => [title, days, status])).toEqual([
    ['Deniz Hizmet Belgesi', -1, 'expired'],
    ['ABD Vizesi (C1/D)', 0, 'expiring_3m'],
    ['Pasaport', 180, 'expiring_6m'],
    ['Gemi Adamı Sağlık Raporu', 91, 'expiring_6m'],
    ['Schengen Vizesi', 400, 'valid'],
    ['Yeterlilik Belgesi (COC)', 271, 'valid'],
    ['Aşı Kartı', null, 'no_date'],
  ]);
  expect(missing).toContain('Sabıka Kaydı');
  expect(uploaded.filter(({ cameBack }) => cameBack).map(({ title }) => title)).toEqual(['Schengen Vizesi']);
  // The rejected Schengen visa is listed but not counted, which leaves the COC and the vaccine
  // card for the second number.
  expect([count('expiring_6m'), count('valid', 'no_date')]).toEqual([2, 2]);
});

it("the registry's date holds over an uploaded one, and says so unless the entry is the registry's own", () => {
  const [official, uploaded] = [inDays(20), inDays(400)];
  const gemiadamiData = {
    walletInfo: { number: 'S1', dateOfExpiry: official },
    trainingCertificates: [
      { name: '', number: '' },
      { name: 'Yangın Önleme', dateOfExpiry: official },
    ],
    competences: [{ operations: [], definitions: [], stcwRule: 'II/1', validity: inDays(-5) }],
  };
  const track = (source?: 'gemiadami') =>
    trackPapers({ documents: { seaman_book: { expiryDate: uploaded, source } }, gemiadamiData });
  const { uploaded: papers, records, count } = track();
  expect(papers).toMatchObject([
    {
      ...{ source: 'user', isOfficial: true, date: official, days: 20 },
      conflict: `Yüklenen: ${uploaded}  •  Resmi: ${official}`,
    },
    { title: 'Yangın Önleme', source: 'gemiadami', isOfficial: true, days: 20 },
  ]);
  // The two dates still differ, but an entry that came from the registry is no claim of the
  // seafarer's own.
  expect(track('gemiadami').uploaded[0]!.conflict).toBeUndefined();
  // Records are sorted by days left, and one without a date goes last.
  expect(records.map(({ title, number, days }) => [title, number, days])).toEqual([
    ['Vardiya Zabiti (II/1)', '-', -5],
    ['Gemiadamı Cüzdanı', 'S1', 20],
    ['Yangın Önleme', '-', 20],
    ['Bilinmeyen Belge', '-', null],
  ]);
  // The wallet and the fire certificate each stand in both lists: 2 + 2 = 4.
  expect(count('expiring_3m')).toBe(4);
});
