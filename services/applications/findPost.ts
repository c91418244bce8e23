import { readDocument } from '@/services/backend/readDocument';
import type { JobPost } from '@/services/jobs/jobPost';
import { codeOf } from '@/utils/errorFields';
import type { Application } from './application';

/** A post, or one of its applications. */
export type Sought = { jobId?: string; applicationId?: string };

/** What is gone is as closed to the company as what belongs to others. */
async function read<Document>(path: string): Promise<Document | null> {
  try {
    return (await readDocument(path)) as Document | null;
  } catch (error) {
    if (codeOf(error) === 'permission-denied') return null;
    throw error;
  }
}

/**
 * The post whose applicants are to be shown. An application alone leads to it, and outlives it: then it tells itself what
 * the post was. Null when both are gone.
 */
export async function findPost(
  companyUid: string,
  { jobId, applicationId }: Sought,
): Promise<JobPost | null> {
  const found = jobId ? await read<JobPost>(`jobs/${jobId}`) : null;
  const post = found?.companyUid === companyUid ? found : null; // everybody may read what is published
  if (post || !applicationId) return post;
  const application = await read<Application>(`applications/${applicationId}`);
  if (!application?.jobId) return null;
  const { jobId: id, jobTitle: title, position } = application;
  const other = id === jobId ? null : await read<JobPost>(`jobs/${id}`);
  return other ?? { id, title, position, companyUid, status: 'closed' };
}
