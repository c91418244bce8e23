import { getDocs, getDocsFromCache } from 'firebase/firestore';
import { isConnected } from '@/services/backend/connection';
import { db } from '@/services/backend/db';
import { fetchDocsOrNull } from '@/services/backend/inQueries';
import { restartClient } from '@/services/backend/restartClient';
import { executeEnterpriseJobsSearch } from './executeEnterpriseJobsSearch';
import type { JobPost } from './jobPost';
import type { JobsQueryFilter } from './jobsFilter';
import { type Cursor, type JobsPage, PAGE_SIZE, pageOf } from './jobsPage';
import { buildJobsQuery } from './jobsQuery';
import { readFirstJobs } from './readFirstJobs';

async function askClient(filter: JobsQueryFilter, after: Cursor): Promise<JobsPage> {
  const query = buildJobsQuery(db, filter, PAGE_SIZE, after);
  const { docs, metadata } = await (isConnected() ? getDocs(query) : getDocsFromCache(query));
  const isRemembered = metadata.fromCache;
  if (isRemembered && isConnected()) await restartClient();
  // A device that remembers nothing does not know that there is nothing.
  if (isRemembered && docs.length === 0) throw new Error('network unavailable');
  return pageOf(
    docs.map((job) => ({ ...job.data(), id: job.id })),
    isRemembered,
  );
}

/** Milliseconds; a slow line needs three seconds. */
const PATIENCE = 5_000;

/**
 * After a request that failed the document client may rest for a quarter of a minute, and tells nobody. Then the first
 * posts come without it; when they cannot come either, it is woken.
 */
export async function fetchJobsPage(filter: JobsQueryFilter, after: Cursor): Promise<JobsPage> {
  if (after) return askClient(filter, after);
  let timer: ReturnType<typeof setTimeout> | undefined;
  const plainly = new Promise<JobsPage>((resolve) => {
    timer = setTimeout(() => readFirstJobs(filter).then(resolve, restartClient), PATIENCE);
  });
  return Promise.race([askClient(filter, after), plainly]).finally(() => clearTimeout(timer));
}

/** All that a search finds: there are no further pages. */
export async function searchJobs(text: string, limit: number): Promise<JobsPage> {
  const jobs = (await executeEnterpriseJobsSearch(db, text, limit)) ?? [];
  return { jobs, cursor: null, hasMore: false, isRemembered: false };
}

/** Closed posts come too; null stands for a deleted one. What could not be asked for is missing. */
export async function fetchJobsByIds(ids: readonly string[]): Promise<Map<string, JobPost | null>> {
  const found = await fetchDocsOrNull('jobs', ids);
  return new Map([...found].map(([id, job]) => [id, job && { ...job, id }]));
}
