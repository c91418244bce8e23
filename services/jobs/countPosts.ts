import { collection, count, getAggregateFromServer, query, sum, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { meterAggregate } from '@/services/meters/readMeter';

/** All posts of a company, and all applications for them. */
export async function countPosts(companyUid: string) {
  const posts = query(collection(db, 'jobs'), where('companyUid', '==', companyUid));
  meterAggregate('company-jobs · figures');
  const answer = await getAggregateFromServer(posts, {
    posts: count(),
    applications: sum('applicationCount'),
  });
  return answer.data();
}
