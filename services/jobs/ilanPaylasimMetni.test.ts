import { expect, test } from 'vitest';
import {
  ILAN_PAYLASIM_KOKU,
  ilanPaylasimLinki,
  ilanPaylasimMetni,
  telegramWebAdresi,
  whatsappWebAdresi,
} from './ilanPaylasimMetni';
import type { JobPost } from './jobPost';

const link = `${ILAN_PAYLASIM_KOKU}/job/a%2Fb`;
const job: JobPost = {
  id: 'a/b',
  title: 'Kimyasal Tankere İKİNCİ KAPTAN',
  position: 'İkinci Kaptan (Chief Officer)',
  company: 'Pruva Denizcilik',
  vesselType: 'Chemical Tanker',
  voyageRegion: 'kabotaj',
  salary: '5800',
  currency: 'EUR',
  duration: '4',
};

test('a shared post says what counts, and nothing twice', () => {
  expect(ilanPaylasimMetni(job, { kalin: true })).toBe(
    [
      '⚓ *Kimyasal Tankere İKİNCİ KAPTAN*',
      'Pruva Denizcilik · Kimyasal Tanker · Kabotaj',
      'Maaş: 5800 € / ay · Kontrat: 4 ay',
      '',
      "Detaylar ve başvuru Keldo'da:",
      link,
    ].join('\n'),
  );
});

test.each([
  ['nothing but an id', { id: 'a/b' }, ['⚓ Denizcilik İlanı', 'Uzak Yol']],
  [
    'a rank without a title',
    { id: 'a/b', position: 'Yağcı (Oiler)', voyageRegion: 'yakinyol', salary: '0', duration: '6' },
    ['⚓ Yağcı (Oiler)', 'Yakın Yol', 'Pozisyon: Yağcı', 'Kontrat: 6 ay'],
  ],
] satisfies [string, JobPost, string[]][])('a post with %s', (_, post, lines) => {
  expect(ilanPaylasimMetni(post, { baglantisiz: true })).toBe(lines.join('\n'));
});

test('the messengers get text and link unharmed', () => {
  const text = 'Kaptan & mühendis?\n#1';
  expect(new URL(whatsappWebAdresi(text)).searchParams.get('text')).toBe(text);
  const telegram = new URL(telegramWebAdresi(ilanPaylasimLinki('a/b'), text));
  expect([...telegram.searchParams]).toEqual([
    ['url', link],
    ['text', text],
  ]);
});
