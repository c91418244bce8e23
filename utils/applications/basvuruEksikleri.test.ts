import { expect, test } from 'vitest';
import { rankMatchScore } from '@/utils/jobs/matchScore';
import { basvuruEksikleri, type ShownProfile } from './basvuruEksikleri';

const job = { id: 'job', position: 'Kaptan (Master)' };
const complete = {
  position: 'Gemici (Ordinary Seaman)',
  documents: { cv: { hasFile: true } },
  experience: [{ position: 'Gemici (Ordinary Seaman)' }],
} satisfies ShownProfile;

test.each([
  ['everything is there', complete, 41, []],
  ['the rank fits badly', complete, 40, ['rutbe']],
  ['the seafarer has no rank', { ...complete, position: undefined }, 0, []],
  ['the account is empty', {}, 0, ['belge', 'cv', 'deneyim']],
  [
    'a document has only an address',
    { ...complete, documents: { passport: { url: 'https://a' } } },
    70,
    ['cv'],
  ],
  [
    'a document was only confirmed',
    { ...complete, documents: { cv: null, stcw_cert: { verificationStatus: 'verified' } } },
    70,
    ['cv'],
  ],
  [
    'the registry knows the wallet',
    { ...complete, documents: {}, gemiadamiData: { walletInfo: { number: 'S00000001' } } },
    70,
    ['cv'],
  ],
  [
    'the experience is of an older form',
    { ...complete, experience: { lastCompany: 'Pruva' } },
    70,
    ['deneyim'],
  ],
] as [string, ShownProfile, number, string[]][])('what is missing when %s', (_, user, matchScore, ids) => {
  expect(basvuruEksikleri(user, job, matchScore).map(({ id }) => id)).toEqual(ids);
});

test('the line about the rank names both', () => {
  expect(basvuruEksikleri(complete, job, 40)[0]?.metin).toBe(
    'İlan "Kaptan (Master)" pozisyonu için — senin rütben "Gemici (Ordinary Seaman)".',
  );
});

test.each([
  ['2. Kaptan (Chief Officer)', 'Vardiya Zabiti (Watchkeeping Officer)', 0],
  ['Birinci Zabit (Chief Mate)', '2. Kaptan (Chief Officer)', 0],
  ['Vardiya Zabiti (Watchkeeping Officer)', '2. Kaptan (Chief Officer)', 1],
])('a %s hears nothing about the rank where the feed offers the post: %s', (position, wanted, lines) => {
  const score = rankMatchScore({ position }, { position: wanted });
  expect(basvuruEksikleri({ ...complete, position }, { position: wanted }, score)).toHaveLength(lines);
});
