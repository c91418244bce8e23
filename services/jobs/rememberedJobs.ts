import { collection, getDocsFromCache, limit, query, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { JobPost } from './jobPost';

/** Published posts that the document client has seen on this device. */
export async function readRememberedJobs(most: number): Promise<JobPost[]> {
  const published = query(collection(db, 'jobs'), where('status', '==', 'active'), limit(most));
  const { docs } = await getDocsFromCache(published);
  return docs.map((job) => ({ ...job.data(), id: job.id }));
}
