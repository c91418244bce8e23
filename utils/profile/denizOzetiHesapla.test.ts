/*
 * Runs the sea service summary on small accounts, each built from the three helpers below, and
 * compares only the fields a case is about. The cases fix which source wins, how its months are
 * counted, and how months turn into text and back.
 */
import { expect, test } from 'vitest';
import { ayaCevir, denizOzetiHesapla, sureMetni } from './denizOzetiHesapla';

const read = (...months: number[]) => months.map((sureAy) => ({ gemi: 'M/V Poyraz', sureAy }));
const typed = (...months: string[]) => months.map((duration) => ({ company: 'Pruva', duration }));
/**
 * Wraps contracts and certificate names as the CV half of an account, so that a case can spread
 * other sources beside it.
 */
const cv = (denizDeneyimi: ReturnType<typeof read>, sertifikalar: string[] = []) => ({
  cvExtract: { denizDeneyimi, sertifikalar },
});

// In the row where typed contracts win, two typed ones beat one read, so the CV's own total of 40
// is ignored: "6" and "6-9 ay" give 6 + 6 = 12.
test.each([
  ['a tie goes to the CV', { ...cv(read(10, 20)), experience: typed('1', '2') }, 'cv', 2, 30],
  ['the CV tells its own total', { ...cv(read(10, 20)), cvToplamAy: 40 }, 'cv', 2, 40],
  ['unless that is 0', { ...cv(read(10, 20)), cvToplamAy: 0 }, 'cv', 2, 30],
  [
    'more typed ones win, with their own months',
    { ...cv(read(10)), cvToplamAy: 40, experience: typed('6', '6-9 ay') },
    'form',
    2,
    12,
  ],
  ['nothing at all', undefined, null, 0, 0],
])('contracts: %s', (_case, account, kaynak, deneyim, ay) => {
  expect(denizOzetiHesapla(account)).toMatchObject({ kaynak, deneyim, ay, doluMu: deneyim > 0 });
});

test('certificates of the registry come before those of the CV', () => {
  // The blank name is filtered out, which leaves a count of 1 further down. This `read` hides the
  // helper of the same name.
  const read = cv([], ['STCW', ' ']);
  const trainingCertificates = [{ internationalName: 'GMDSS', dateOfExpiry: 'süresiz' }, { name: '' }];
  expect(denizOzetiHesapla({ ...read, gemiadamiData: { trainingCertificates } })).toMatchObject({
    sertifikaKaynagi: 'bakanlik',
    sertifikalar: [{ ad: 'GMDSS', bitis: 'süresiz' }],
  });
  // An empty registry object still counts as verified, though the certificates fall back to the
  // CV.
  expect(denizOzetiHesapla({ ...read, gemiadamiData: {} })).toMatchObject({
    sertifikaKaynagi: 'cv',
    sertifika: 1,
    dogrulanmis: true,
  });
  expect(denizOzetiHesapla({ gemiadamiData: {} })).toMatchObject({ sertifikaKaynagi: null, doluMu: true });
});

test('a typed contract shows what it has', () => {
  const experience = [
    { lastCompany: ' Pruva ', vesselType: 'Bulk Carrier', vesselFlag: 'Malta', duration: 6 },
  ];
  expect(denizOzetiHesapla({ experience }).kontratlar).toEqual([
    { pozisyon: '', gemi: '', sirket: 'Pruva', detay: 'Bulk Carrier · Malta bayrak', donem: '', ay: 6 },
  ]);
});

test('months as text and back', () => {
  // 14 months are 1 × 12 + 2; zero and negative numbers give an empty text.
  expect([12, 14, 11, 0, -3].map(sureMetni)).toEqual(['1 yıl', '1 yıl 2 ay', '11 ay', '', '']);
  expect(['6', '2 yıl', '6-9 ay', 'altı', ' ', undefined].map(ayaCevir)).toEqual([6, 2, 6, 0, 0, 0]);
});
