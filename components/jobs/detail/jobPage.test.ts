import { expect, test } from 'vitest';
import type { JobPost } from '@/services/jobs/jobPost';
import { withUnit } from '@/utils/text/withUnit';
import { jobHead } from './jobHead';
import { measureRows, shipPhotoOf, shipRows, shortTitle } from './jobTexts';

const now = new Date('2026-12-31T12:00:00Z');
const job: JobPost = {
  id: 'a b',
  title: '2. Kaptan',
  company: 'Pruva Denizcilik',
  description: '<b>Akdeniz</b> hattı',
  salary: '3.500,50',
  currency: 'EUR',
  vesselAge: '20',
  vesselFlag: 'Malta',
};

test('what search engines learn of a post', () => {
  const { title, meta, canonical, jsonLd } = jobHead(job, undefined, now);
  expect(title).toBe('2. Kaptan - Pruva Denizcilik | Keldo');
  expect(meta?.description).toBe('Akdeniz hattı');
  expect(canonical).toMatch(/\/job\/a%20b$/);
  const [[posting, breadcrumbs]] = jsonLd as [[Record<string, unknown>, Record<string, unknown[]>]];
  expect(posting).toMatchObject({
    '@context': expect.stringMatching(/\/$/),
    validThrough: '2027-01-31T12:00:00.000Z',
    employmentType: 'FULL_TIME',
    baseSalary: { currency: 'EUR', value: { value: 3500.5, unitText: 'MONTH' } },
    jobLocation: { address: { addressLocality: 'Global Denizaşırı' } },
  });
  expect(breadcrumbs.itemListElement).toHaveLength(3);
  expect(jobHead({ id: 'a' }, undefined, now).jsonLd).not.toHaveProperty('0.0.baseSalary');
});

test('long texts are cut in the head and in the title', () => {
  const { title, meta } = jobHead(
    { id: 'a', title: 'K'.repeat(80), description: 'a'.repeat(156) },
    undefined,
  );
  expect(title).toHaveLength(60);
  expect(meta?.description).toBe(`${'a'.repeat(155)}...`);
  expect(shortTitle('K'.repeat(120))).toHaveLength(120);
  expect(shortTitle('K'.repeat(121))).toBe(`${'K'.repeat(117)}...`);
});

test.each([
  [229, 'm', '229 m'],
  ['229 metre ', 'm', '229 metre'],
  ['13 KNOTS', 'Knots', '13 KNOTS'],
  [' ', 'Knots', '-'],
] as const)('the figure %s with its unit', (value, unit, text) => {
  expect(withUnit(value, unit)).toBe(text);
});

test("the ship's record knows better than the post", () => {
  expect(Object.fromEntries(shipRows(job, undefined, now))).toMatchObject({
    'Gemi Yaşı': '20 Yıl',
    Bayrak: 'Malta',
    Tipi: '-',
    'Sefer Bölgesi': 'Uzak Yol',
  });
  const ship = { id: 's', buildYear: '2010', nationality: 'Türkiye', nrt: '2788' };
  expect(Object.fromEntries(shipRows(job, ship, now))).toMatchObject({
    'Gemi Yaşı': '16 Yıl (2010)',
    Bayrak: 'Türkiye',
  });
  expect(measureRows(ship)).toContainEqual(['GRT / NRT', '- / 2788']);
});

test('the first photo that can be shown', () => {
  const post = { id: 'a', vesselPhotoUrl: 'yok', photoUrl: 'https://a/son.jpg' };
  expect(shipPhotoOf(post, { id: 's', photoUrl: ' https://a/m v.jpg ' })).toBe('https://a/m%20v.jpg');
  expect(shipPhotoOf(post)).toBe('https://a/son.jpg');
});
