import {
  collection,
  doc,
  getDocs,
  query,
  serverTimestamp,
  type Transaction,
  where,
} from 'firebase/firestore';
import { checkConnection } from '@/services/backend/connection';
import { db } from '@/services/backend/db';
import { transact } from '@/services/backend/transact';
import type { NewDocument } from '@/services/storedDocument';
import { isTakenUp } from '@/utils/applications/isTakenUp';
import { codeOf } from '@/utils/errorFields';
import type { Application } from './application';
import type { NewApplication } from './newApplication';

/**
 * One record for each seafarer and post: the access rules refuse a second one, from another window too. No
 * underscore, which marks the chats between two people.
 */
const idOf = ({ jobId, candidateUid }: NewApplication) => `${jobId}-${candidateUid}`;

const failure = (code: string) => Object.assign(new Error(code), { code });

/** The seafarer's earlier applications for a post, withdrawn ones included. Fails at once without a line. */
export async function findApplications(jobId: string, candidateUid: string): Promise<Partial<Application>[]> {
  const applications = collection(db, 'applications');
  const [found] = await Promise.all([
    getDocs(query(applications, where('jobId', '==', jobId), where('candidateUid', '==', candidateUid))),
    // Without a line the client would think for ten seconds before it answers from memory.
    checkConnection().then((isThere) => isThere || Promise.reject(failure('unavailable'))),
  ]);
  return found.docs.map((application) => application.data());
}

/** Who withdrew may apply again, and so may who was invited and never took that up. */
export const counts = (application: Partial<Application>) =>
  application.status !== 'withdrawn_by_candidate' && isTakenUp(application);

/** Who applied to a post has no second try, unless the first application does not count. */
export const hasApplied = async (jobId: string, candidateUid: string) =>
  (await findApplications(jobId, candidateUid)).some(counts);

/**
 * Hands an application in. False: there is one already. A transaction, because a plain write would wait for a lost
 * connection and arrive when the seafarer has long given up. Fails with "not-found" when the post is gone.
 */
export async function sendApplication(application: NewApplication): Promise<boolean> {
  const { jobId, candidateUid } = application;
  const record = {
    ...application,
    status: 'pending',
    appliedAt: serverTimestamp(),
  } satisfies NewDocument<Application>;
  let attempts = 0;
  const send = async (transaction: Transaction) => {
    attempts++;
    const post = await transaction.get(doc(db, 'jobs', jobId));
    if (!post.exists()) throw failure('not-found');
    const jobStatus: Application['jobStatus'] = post.get('status') === 'active' ? 'active' : 'closed';
    transaction.set(doc(db, 'applications', idOf(application)), { jobStatus, ...record });
  };
  try {
    await transact(send, { maxAttempts: 2 });
    return true;
  } catch (error) {
    // By the attempt before, whose answer was lost, else from another window meanwhile.
    if (codeOf(error) === 'permission-denied' && (await hasApplied(jobId, candidateUid))) return attempts > 1;
    throw error;
  }
}
