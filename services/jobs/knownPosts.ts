import type { JobPost } from './jobPost';
import { findOpeningPost } from './openingPosts';

/** What the lists of this visit have loaded, as it is stored. */
const posts = new Map<string, JobPost>();

export function rememberPosts(jobs: readonly JobPost[]) {
  for (const job of jobs) posts.set(job.id, job);
}

/** A post that was in sight shows at once when it is opened, and without a connection too. */
export const findKnownPost = (id: string) => posts.get(id) ?? findOpeningPost(id);
