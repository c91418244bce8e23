/*
 * Fixes by example what the checks of a job post accept: its days, contact details, foreign
 * letters and wording. The tables call single checks directly, while two tests also go through the
 * warnings built on them and look for parts of the message. Those warnings read the language from
 * a mocked `aktifDil`, whose shared state starts as Turkish and is put back after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { SOZLUK } from '@/i18n/sozluk';
import { ilanIletisimBilgisiBul } from './contactDetails';
import { CATEGORY_NAMES, sakincaliIcerik } from './contentCheck';
import { latinDisiAlanlar } from './latinScript';
import { clampListingDays } from './listingDays';
import { iletisimUyarisi, latinUyarisi } from './postWarnings';

/**
 * `vi.mock` is moved above the imports, so what its factory refers to has to be hoisted as well.
 */
const language = vi.hoisted(() => ({ now: 'tr' }));
vi.mock('@/i18n/aktifDil', async (original) => ({
  ...(await original<object>()),
  aktifDil: () => language.now,
}));
afterEach(() => {
  language.now = 'tr';
});

// An urgent post gets at most 7 days, and 3 when no number is given. Others get at most 40, and 30
// for empty text, zero or less. Fractions are cut off.
test.each([
  [30, true, 7],
  [10, true, 7],
  [undefined, true, 3],
  [0, false, 30],
  [-5, false, 30],
  ['', false, 30],
  [3, false, 3],
  [20, false, 20],
  [100, false, 40],
  ['14 gün', false, 14],
  [14.7, false, 14],
])('%s days of a post (urgent: %s) are %s', (days, isEmergency, expected) => {
  expect(clampListingDays(days, isEmergency)).toBe(expected);
});

// Numbers come back spaced as written. A row with one group too many is reported twice, without
// and with that group. "Tel" has to be a word of its own: "Otel" before the same digits finds
// nothing.
test.each([
  ['Tel: 0532 123 45 67', ['0532 123 45 67']],
  ['Ara: +90 532 123 45 67', ['+90 532 123 45 67']],
  ['0(212) 555 12 34', ['0(212) 555 12 34']],
  ['123 45 67', []],
  ['Tel: 12345678', []],
  ['Otel 212 555 1234', []],
  ['Tel 212 555 1234', ['212 555 1234']],
  ['Telefon: +44 20 7946 0000', ['+44 20 7946 0000']],
  ['Tel: 0532 123 45 67 89', ['0532 123 45 67', '0532 123 45 67 89']],
  ['Tel: (0532) 123 45 67', ['0532) 123 45 67']],
  ['ტელ 555123456', ['555123456']],
  ['37500 DWT, IMO 9321483, 2014', []],
  ['Yazın: ik@pruva.example.', ['ik@pruva.example.']],
  ['a@b@gemi.example, b.c+d@gemi-2.example', ['b@gemi.example', 'b.c+d@gemi-2.example']],
  ['@ gemi.example @', []],
])('"%s" holds %j', (description, found) => {
  expect(ilanIletisimBilgisiBul({ description })).toEqual(found);
});

// Each text has 60,000 characters and no complete address. A pattern that scans the rest anew from
// every letter would need time growing with the square of the length.
test('a long text is searched at once', () => {
  const start = performance.now();
  ilanIletisimBilgisiBul({ description: 'a'.repeat(60_000), requirements: 'a@'.repeat(30_000) });
  expect(performance.now() - start).toBeLessThan(500);
});

test("a ship's name may hold a number, and each finding of several posts names its post", () => {
  expect(iletisimUyarisi([{ vesselName: 'Tel: 0532 123 45 67' }])).toBeNull();
  const posts = [{ title: 'Aşçı', requirements: ['CV', 'a@b.example'] }, { description: 'a@b.example' }];
  // The second post has no title, so its line begins with the bare colon.
  expect(iletisimUyarisi(posts)?.message).toContain('kaldırın:\n\nAşçı: a@b.example\n: a@b.example\n\nEmail');
  language.now = 'en';
  expect(iletisimUyarisi([{ title: 'a@b.example' }])?.message).toMatch(/a@b\.example$/);
});

test('foreign letters are found by field, Turkish ones are Latin', () => {
  expect(latinDisiAlanlar({ title: 'Çarkçı, ığdır şöför', location: 'Rize' })).toEqual([]);
  const post = { title: 'Капитан', vesselName: 'ხომალდი' };
  expect(latinDisiAlanlar(post)).toEqual(['title', 'vesselName']);
  expect(latinUyarisi([post, post])?.message).toContain('harf var: İlan Başlığı, Gemi Adı.');
});

test.each([
  ['Sadece ERKEK adaylar', 'cinsiyet/yaş ayrımcılığı'],
  ['KADIN personel', 'cinsiyet/yaş ayrımcılığı'],
  ['35 yaşında', 'cinsiyet/yaş ayrımcılığı'],
  ['Yabancı uyruklu olmayan', 'ırk/din/milliyet ayrımcılığı'],
  ['tercihen evli.', 'medeni hal / aile durumu ayrımcılığı'],
  ['Vakıf aracılığıyla, hemen iş', 'siyasi içerik'],
  ['SİGORTASIZ', 'kötü çalışma koşulları / kayıt dışı istihdam'],
])('"%s" is objected to', (title, category) => {
  expect(sakincaliIcerik({ title })).toEqual([category]);
});

test('usual posts pass, and each category has its name in every language', () => {
  // Near misses on purpose: "yabancı dil" is no nationality, "yaşam" no age and "Erkekçe" no
  // demand for men.
  const usual =
    'Türkçe ve iyi derecede yabancı dil. 5 yıl tecrübe, yaşam mahalli temiz, işe başlama hemen. Erkekçe değil, deneyimli.';
  expect(sakincaliIcerik({ title: 'Usta Gemici Aranıyor', description: usual })).toEqual([]);
  const known = new Set(SOZLUK.map(([key]) => key));
  expect(CATEGORY_NAMES.filter((name) => !known.has(name))).toEqual([]);
});
