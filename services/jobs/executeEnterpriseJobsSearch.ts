import type { Firestore } from 'firebase/firestore';
import { isPublished } from '@/utils/jobs/postFacts';
import type { JobPost } from './jobPost';

const SHORTEST = 2;

/** Published posts whose text fits, best first; null when there is too little to search for. */
export async function executeEnterpriseJobsSearch(
  db: Firestore,
  text: string,
  limit = 50,
): Promise<JobPost[] | null> {
  const query = text.trim();
  if (query.length < SHORTEST) return null;
  const { execute, score } = await import('firebase/firestore/pipelines');
  const search = db
    .pipeline()
    .collection('jobs')
    .search({ query, languageCode: 'tr', sort: score().descending(), limit });
  const { results } = await execute(search);
  return results.map((result) => ({ ...result.data(), id: result.id! }) as JobPost).filter(isPublished);
}
