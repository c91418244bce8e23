import { deviceStore } from '@/services/deviceStore';
import { readTime } from '@/utils/dates/readTime';
import type { JobPost } from './jobPost';

const KEY = '@keldo_last_visited_jobs_at';

export const stampJobsVisit = () => deviceStore.write(KEY, String(Date.now()));

/** All of them before the first visit of the job market. */
export function countNewSinceVisit(jobs: readonly JobPost[]) {
  const lastVisit = Number(deviceStore.read(KEY));
  return jobs.filter(({ createdAt }) => !lastVisit || (readTime(createdAt) ?? 0) > lastVisit).length;
}
