import { collection, getDocs, limit, query, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { JobPost } from '@/services/jobs/jobPost';
import { toPositionQueryKey } from '@/utils/ranks/toPositionQueryKey';

const MOST_POSTS = 15;

/** Published posts of a rank, to compare salaries with. */
export async function fetchSalaryPosts(rank: string): Promise<JobPost[]> {
  const { docs, metadata } = await getDocs(
    query(
      collection(db, 'jobs'),
      where('status', '==', 'active'),
      where('positionNormalized', '==', toPositionQueryKey(rank)),
      limit(MOST_POSTS),
    ),
  );
  // A device that remembers nothing does not know that there is nothing.
  if (metadata.fromCache && docs.length === 0) throw new Error('network unavailable');
  return docs.map((job) => ({ ...job.data(), id: job.id }));
}
