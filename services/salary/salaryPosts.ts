import { collection, limit, query, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { readDocs } from '@/services/backend/readDocs';
import type { JobPost } from '@/services/jobs/jobPost';
import { toPositionQueryKey } from '@/utils/ranks/toPositionQueryKey';

const MOST_POSTS = 15;

/** Published posts of a rank, to compare salaries with. */
export async function fetchSalaryPosts(rank: string): Promise<JobPost[]> {
  const { docs } = await readDocs(
    query(
      collection(db, 'jobs'),
      where('status', '==', 'active'),
      where('positionNormalized', '==', toPositionQueryKey(rank)),
      limit(MOST_POSTS),
    ),
  );
  return docs.map((job) => ({ ...job.data(), id: job.id }));
}
