/*
 * Checks the scoring in three steps: how well a rank fits the wanted one, how the other points add
 * up to a score and grade, and how the sorting treats equals. The expected numbers are plain sums
 * of the weights in smartScore, so a changed weight shows up here.
 */
import { expect, test } from 'vitest';
import type { AccountDocument } from '@/services/account/accountDocument';
import { toApplicant } from '@/services/applications/applicant';
import type { JobPost } from '@/services/jobs/jobPost';
import { bestFirst, scoreOf, scoresOf } from './smartScore';

/**
 * The id matters only for sorting, where scores are looked up by application.
 */
const applicant = (account: AccountDocument, id = 'one') => toApplicant({ id }, account);
const post = (position?: string, voyageRegion?: JobPost['voyageRegion']) =>
  ({ id: 'post', position, voyageRegion }) as JobPost;
/**
 * Only the number of certificates counts for the score, so their names are mere filler.
 */
const papers = (count: number) => Array.from({ length: count }, (_, at) => `Sertifika ${at}`);

// Ready to join, so that a rank that does not fit can be told from one that only adds nothing.
test.each([
  ['Kaptan (Master)', 'Kaptan (Master)', undefined, 100],
  ['Kaptan (Master)', '2. Kaptan (Chief Officer)', undefined, 95],
  ['2. Kaptan (Chief Officer)', 'Kaptan (Master)', undefined, 50],
  ['Baş Mühendis (Chief Engineer)', 'Kaptan (Master)', undefined, 40],
  ['Gemici (Ordinary Seaman)', 'Usta Gemici (Able Seaman)', undefined, 100],
  [
    'Vardiya Zabiti (Watchkeeping Officer)',
    'Yakınyol Vardiya Zabiti (Near Coastal Watchkeeping Officer)',
    'yakinyol',
    100,
  ],
  ['Başmakinist (Chief Engineer)', 'Baş Mühendis (Chief Engineer)', undefined, 40],
  ['Yakınyol Kaptanı (Near Coastal Master)', 'Kaptan (Master)', undefined, 0],
  ['Yakınyol Kaptanı (Near Coastal Master)', 'Kaptan (Master)', 'yakinyol', 100],
  ['Sınırlı Kaptan (Limited Master)', 'Kaptan (Master)', 'yakinyol', 0],
  ['Sınırlı Kaptan (Limited Master)', 'Kaptan (Master)', 'kabotaj', 100],
  ['SINIRLI KAPTAN', 'Kaptan (Master)', 'yakinyol', 0],
  ['Yakın Yol Kaptanı', 'Aşçı (Cook)', 'uzakyol', 40],
  ['', 'Kaptan (Master)', undefined, 40],
  ['Kaptan (Master)', undefined, undefined, 40],
] as const)('%s for %s, %s: %i', (position, wanted, region, score) => {
  // Readiness adds 40 to each row, so the fit is the expected score less 40: 100 means 60, 95
  // means 55, 50 means 10 and 40 means 0. An expected 0 stands for a fit of -100, since -100 + 40
  // is raised to 0.
  expect(scoreOf(applicant({ position, availableForWork: true }), post(wanted, region)).score).toBe(score);
});

// The sums are 60 + 120 + 30 + 40 = 250, then -100 + 80 + 30 + 40 = 50, then -100 raised to 0. The
// last is 60 + 20 = 80: a document counts by its key, even when its entry is null.
test.each<[AccountDocument, number, string]>([
  [
    { position: 'Kaptan (Master)', certificates: papers(12), isVerified: true, availableForWork: true },
    250,
    'A+',
  ],
  [
    {
      position: 'Sınırlı Kaptan (Limited Master)',
      certificates: papers(8),
      isVerified: true,
      availableForWork: true,
    },
    50,
    'B',
  ],
  [{ position: 'Sınırlı Kaptan (Limited Master)', availableForWork: false }, 0, 'C'],
  [{ position: 'Kaptan (Master)', documents: { cv: {}, passport: null } }, 80, 'A'],
])('papers, proof and readiness add up: %#', (account, score, grade) => {
  expect(scoreOf(applicant(account), post('Kaptan (Master)'))).toEqual({ score, grade });
});

// Nobody here has a rank, so the fit is 0 and only readiness sets one person apart, with 40
// against 0 and 0.
test('equals keep their order', () => {
  const people = [
    applicant({}, 'first'),
    applicant({ availableForWork: true }, 'ready'),
    applicant({}, 'last'),
  ];
  const ordered = bestFirst(people, scoresOf(people, post('Aşçı (Cook)')));
  expect(ordered.map(({ application }) => application.id)).toEqual(['ready', 'first', 'last']);
});
