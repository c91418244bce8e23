import { queryPlainly } from '@/services/backend/plainRequests';
import { conditionsOf, type JobsQueryFilter, orderOf } from './jobsFilter';
import { type JobsPage, PAGE_SIZE, pageOf } from './jobsPage';

async function read(filter: JobsQueryFilter) {
  const jobs = await queryPlainly({
    collection: 'jobs',
    conditions: conditionsOf(filter),
    orderBy: orderOf(filter),
    limit: PAGE_SIZE,
  });
  return pageOf(jobs);
}

/** Asked before anybody could: who asks first takes the answer, if the question is the same. */
let early: { question: string; page: Promise<JobsPage> } | null = null;

/** Sends the question while the page is still coming to life: main.tsx. */
export function askForFirstJobs(filter: JobsQueryFilter) {
  const page = read(filter);
  page.catch(() => {}); // whoever takes it hears of it
  early = { question: JSON.stringify(filter), page };
}

/** The page that a visitor waits for, without the document client; that one goes on behind its last post. */
export function readFirstJobs(filter: JobsQueryFilter) {
  const asked = early;
  early = null;
  return asked?.question === JSON.stringify(filter) ? asked.page : read(filter);
}
