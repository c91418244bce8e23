import { expect, test } from 'vitest';
import type { JobPost } from '@/services/jobs/jobPost';
import type { JobCard } from './answerCards';
import { postIdOfCard, snapshotOf } from './marketSnapshot';

const JOBS: JobPost[] = [
  { id: 'nameless', position: 'Aşçı' },
  { id: 'chief', position: 'Baş Mühendis (Chief Engineer)', company: 'Mavi Ufuk' },
  { id: 'master', title: 'Kaptan aranıyor', companyName: 'Poyraz Denizcilik', vesselType: 'Tanker' },
];

test.each<[string, JobCard, string | undefined]>([
  ['by its id, whatever its words', { jobId: 'master', position: 'Aşçı' }, 'master'],
  ['by rank and company', { position: 'baş mühendis', company: 'MAVI UFUK A.Ş.' }, 'chief'],
  ['by rank and company, in part', { position: 'Kaptan', company: 'poyraz' }, 'master'],
  ['not by a short rank', { position: 'Kap', company: 'Poyraz' }, undefined],
  ['not by a short company', { position: 'Kaptan', company: 'Po' }, undefined],
  ['never where a name is missing', { position: 'Aşçı (Cook)', company: 'Mavi Ufuk' }, undefined],
])('a card is found %s', (_how, card, id) => {
  expect(postIdOfCard(card, JOBS)).toBe(id);
});

test('the market in figures', () => {
  const snapshot = snapshotOf({ totalJobs: 9, freshJobs: 0, totalCompanies: 2 }, JOBS);
  expect(snapshot).toMatchObject({
    typeDistribution: { Diğer: 2, Tanker: 1 },
    activeCompanies: ['Mavi Ufuk', 'Poyraz Denizcilik'],
  });
  expect(snapshot.topOpportunities[0]).toMatchObject({ company: 'Şirket', salary: 'Belirtilmedi' });
});
