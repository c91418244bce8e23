import { expect, test } from 'vitest';
import type { Application } from '@/services/applications/application';
import type { JobPost } from '@/services/jobs/jobPost';
import { formatDay } from '@/utils/dates/crewDates';
import { groupApplicants, selectApplicationsForContext } from './applicantGroups';

const jobsById = new Map<string, JobPost>([
  ['open', { id: 'open', position: 'Aşçı (Cook)', status: 'active' }],
  ['shut', { id: 'shut', position: 'Fitter', status: 'closed' }],
]);
const applications = [
  { id: 'a', jobId: 'open', candidateUid: 'ada', candidateName: 'Ada' },
  { id: 'b', jobId: 'open', status: 'rejected' },
  { id: 'c', jobId: 'shut', status: 'rejected' },
  { id: 'd', jobId: 'unknown' },
  { id: 'e', jobId: 'open', status: 'withdrawn_by_candidate' },
  { id: 'f', jobId: 'open', status: 'interview_requested', source: 'pool_invite' },
] as Application[];

test('only open posts count, unless one is asked about', () => {
  const idsFor = (focusJobId?: string, withDecided = false) =>
    selectApplicationsForContext({ applications, jobsById, focusJobId, withDecided }).map(({ id }) => id);
  expect(idsFor()).toEqual(['a']);
  expect(idsFor('shut', true)).toEqual(['c']);
  expect(idsFor('open', true)).toEqual(['a', 'b']);
});

test('papers that end soon are named, and endless ones are left out', () => {
  const inMonth = new Date();
  inMonth.setDate(inMonth.getDate() + 30);
  const expiryDate = formatDay(inMonth);
  const account = { documents: { passport: { expiryDate }, stcw_cert: { expiryDate: 'süresiz' } } };
  const known = { companyUid: 'own', accounts: new Map([['ada', account]]), notes: new Map() };
  const [group] = groupApplicants(applications.slice(0, 1), jobsById, known);
  expect(group).toMatchObject({ jobId: 'open', position: 'Aşçı (Cook)' });
  expect(group!.applicants[0]!.docStatus).toBe('⚠️ Pasaport 30g içinde bitiyor (Manuel)');
  const [stranger] = groupApplicants(applications.slice(0, 1), jobsById, { ...known, accounts: new Map() });
  expect(stranger!.applicants[0]).toMatchObject({ name: 'Ada', docStatus: '✓ Kayıtlı belge bulunamadı' });
});
