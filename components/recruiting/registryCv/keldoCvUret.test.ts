/*
 * Checks the composed CV by whole sections: the helper turns a CV into an object of titles and
 * lines, so toEqual fails on a section too many as well as on a missing one. One case feeds
 * registry data, one the seafarer's own data, one nothing at all, and a table checks the keys by
 * which ships are matched.
 */
import { expect, test } from 'vitest';
import { type CvSubject, keldoCvUret } from './keldoCvUret';
import { shipNameKey } from './shipNameKey';

/**
 * Keyed by title, so neither the order of the sections nor their dogrulanmis flag is checked here.
 */
const sections = (user: CvSubject) =>
  Object.fromEntries(
    keldoCvUret(user).bolumler.map(({ baslik, maddeler, satirlar }) => [
      baslik,
      maddeler ?? satirlar?.map(({ etiket, deger }) => `${etiket}: ${deger}`),
    ]),
  );

test('what the registry says', () => {
  const registry = {
    competences: [
      {
        stcwRule: 'II/2',
        dateOfCompetency: ' 18.03.2024 ',
        definitions: [{ capacity: 'Kaptan' }, {}, { capacity: 'Birinci Zabit' }],
        operations: [{ function: 'Seyir', level: 'Yönetim' }, {}],
      },
      { stcwRule: 'IV/2', definitions: [], operations: [] },
      { definitions: [], operations: [] },
    ],
    walletInfo: { dateOfIssue: '20.06.2024' },
    trainingCertificates: [{ internationalName: 'Fire', dateOfExpiry: '31.12.2028' }, { name: ' ' }],
    personalInfo: { nationality: 'T.C.' },
  };
  const papers = { passport: { hasFile: true } };
  // The wallet has only a date of issue, so its section is missing; the certificate with a blank
  // name is neither listed nor counted; the passport stays out because registry data is there.
  expect(sections({ gemiadamiData: registry, documents: papers })).toEqual({
    Yeterlik: [
      'Kaptan / Birinci Zabit (STCW II/2, alınış 18.03.2024)',
      '    Seyir · Yönetim',
      'STCW IV/2 (STCW IV/2)',
      'Yeterlik',
    ],
    'Eğitim Sertifikaları (1)': ['Fire — geçerlilik 31.12.2028'],
    Künye: ['Uyruk: T.C.'],
  });
});

test('what the seafarer says; a contract that the CV tells of counts once', () => {
  const user: CvSubject = {
    cvExtract: {
      ozet: 'On yıldır denizdeyim.',
      denizDeneyimi: [{ pozisyon: 'Kaptan', gemi: 'DENİZ YILDIZI', sirket: 'Yelkovan', sureAy: 6 }],
      diller: [{ dil: 'İngilizce', seviye: 'İyi' }, { dil: 'Rusça' }],
    },
    experience: [
      { position: 'Kaptan', vesselName: 'M/V Deniz Yildizi', duration: 6 },
      { position: 'Gemici', vesselName: 'Martı', lastCompany: 'Yosun', duration: '14 ay' },
      { company: 'Çakıl', duration: 'bir yıl' },
    ],
    documents: {
      cv: { hasFile: true },
      passport: { verificationStatus: 'verified', expiryDate: '01.01.2030' },
      health_report: { hasFile: true },
      yellow_fever: { url: 'x' },
      first_aid: { expiryDate: '01.01.2030' },
    },
  };
  // The first contract falls away, as both spellings of its ship give denizyildizi. The total is
  // 14 + 0 months, since 'bir yıl' yields none, hence '1 yıl 2 ay'. first_aid has a date but no
  // file, url or verification, so it is not listed.
  expect(sections(user)).toEqual({
    'Profesyonel Özet': ['On yıldır denizdeyim.'],
    "Deniz Hizmeti — CV'den (1 kayıt)": ['Kaptan — DENİZ YILDIZI\n    Yelkovan'],
    'Beceriler ve Diller': ['Diller: İngilizce — İyi, Rusça'],
    'Deniz Hizmeti — profilden (toplam 1 yıl 2 ay)': ['Gemici — Martı\n    Yosun · 14 ay', 'Çakıl'],
    'Yüklü Belgeler': [
      'Pasaport — son 01.01.2030 ✓',
      'Sağlık Raporu (onay bekliyor)',
      'yellow_fever (onay bekliyor)',
    ],
  });
  // A bio displaces the summary taken from the CV.
  expect(sections({ ...user, bio: 'Kaptan' })).not.toHaveProperty('Profesyonel Özet');
});

test('nobody knows anything', () => {
  expect(keldoCvUret(null)).toMatchObject({
    ad: '—',
    rutbe: '—',
    konum: '',
    dogrulamaYok: true,
    bolumler: [],
  });
});

// 'MTürk' keeps its first letters, because a prefix counts only when no letter or digit follows
// it.
test.each([
  ['M/V Deniz Yıldızı', 'denizyildizi'],
  [' ms. DENİZ-2', 'deniz2'],
  ['MTürk', 'mtürk'],
  ['Svetlana', 'svetlana'],
  [undefined, ''],
])('ship name %s', (name, key) => {
  expect(shipNameKey(name)).toBe(key);
});
