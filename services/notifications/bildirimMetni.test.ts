import { beforeEach, expect, test, vi } from 'vitest';
import { fillWording, NOTIFICATION_BODIES, NOTIFICATION_TITLES } from '@/utils/notificationWordings';
import { bildirimBasligi, bildirimGovdesi } from './bildirimMetni';

const language = vi.hoisted(() => ({ active: 'en' }));
vi.mock('@/i18n/aktifDil', () => ({ aktifDil: () => language.active }));
// Every wording translates to its own name and parts, so that a mix-up shows.
vi.mock('@/i18n/dictionary', async () => {
  const { NOTIFICATION_BODIES, NOTIFICATION_TITLES } = await import('@/utils/notificationWordings');
  const words = new Map<string, string | { one: string; other: string }>([
    ['Aşçı', 'Cook'],
    ['Yağcı', 'Oiler'],
    ['Pasaport', 'Passport'],
    ['Bir aday', 'A candidate'],
    ['Mehmet Kaya', 'James Carter'],
  ]);
  for (const [name, key] of [
    ...Object.entries(NOTIFICATION_TITLES),
    ...Object.entries(NOTIFICATION_BODIES),
  ]) {
    const parts = [name, ...(key.match(/\{\w+\}/g) ?? [])].join(' | ');
    words.set(key, /\{(n|gun)\}/.test(key) ? { one: `1 ${parts}`, other: parts } : parts);
  }
  return { translationOf: (key: string) => words.get(key) };
});
beforeEach(() => {
  language.active = 'en';
});

test.each([
  ['Görüşme Talebi Zaman Aşımına Uğradı ⏱️', 'requestTimedOut'],
  ['Görüşme Talebi Zaman Aşımına Uğradı  ⏱️', 'Görüşme Talebi Zaman Aşımına Uğradı  ⏱️'],
  ['12 yeni başvuru 📥', 'newApplications | 12'],
  ['1 yeni başvuru 📥', '1 newApplications | 1'],
  [undefined, ''],
])('title %s', (stored, shown) => expect(bildirimBasligi(stored)).toBe(shown));

const {
  documentExpiring,
  newTimeProposed,
  interviewAnswered,
  jobExpired,
  moreJobsExpired,
  jobsExpired,
  moreNewApplications,
} = NOTIFICATION_BODIES;
test.each([
  [
    fillWording(documentExpiring, { kisi: 'Aşçı', belge: 'Pasaport', gun: 3 }),
    'documentExpiring | Cook | Passport | 3',
  ],
  [
    fillWording(documentExpiring, { kisi: 'Bir aday', belge: 'Pasaport', gun: 1 }),
    '1 documentExpiring | A candidate | Passport | 1',
  ],
  [
    fillWording(newTimeProposed, { kisi: 'Ali', tarih: 'Yarın 10:00, Aşçı' }),
    'newTimeProposed | Ali | Yarın 10:00, Aşçı',
  ],
  // An example of the dictionary, and the name of many people.
  [fillWording(interviewAnswered, { kisi: 'Mehmet Kaya' }), 'interviewAnswered | Mehmet Kaya'],
  [fillWording(jobExpired, { ilan: 'Aşçı' }), 'jobExpired | Cook'],
  [fillWording(moreJobsExpired, { ilanlar: 'Aşçı, Yağcı', n: 4 }), 'moreJobsExpired | Cook, Oiler | 4'],
  [fillWording(jobsExpired, { ilanlar: 'Aşçı, Yağcı' }), 'jobsExpired | Cook, Oiler'],
  [
    fillWording(moreNewApplications, { ilanlar: 'Acil · Aşçı (2), Yağcı (1)', n: 2 }),
    'moreNewApplications | Acil · Cook (2), Oiler (1) | 2',
  ],
  ['Ege · Aşçı (2), Yağcı, Yağcı (1)', 'Ege · Cook (2), Yağcı, Oiler (1)'],
  ['Selin Aşçı ilanına başvurdu.', 'Selin Aşçı ilanına başvurdu.'],
])('body %s', (stored, shown) => expect(bildirimGovdesi(stored)).toBe(shown));

test('Turkish readers see what is stored', () => {
  language.active = 'tr';
  expect(bildirimBasligi(NOTIFICATION_TITLES.offerAccepted)).toBe('Teklif Kabul Edildi');
  expect(bildirimGovdesi('Aşçı (2)')).toBe('Aşçı (2)');
  expect(bildirimGovdesi(null)).toBe('');
});
