import { queryPlainly } from '@/services/backend/plainRequests';
import { conditionsOf, type JobsQueryFilter, orderOf } from './jobsFilter';
import { PAGE_SIZE, pageOf } from './jobsPage';

/** The page that a visitor waits for, without the document client; that one goes on behind its last post. */
export async function readFirstJobs(filter: JobsQueryFilter) {
  const jobs = await queryPlainly({
    collection: 'jobs',
    conditions: conditionsOf(filter),
    orderBy: orderOf(filter),
    limit: PAGE_SIZE,
  });
  return pageOf(jobs);
}
