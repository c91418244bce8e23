import { queryPlainly } from '@/services/backend/plainRequests';
import { getCachedVesselPhoto, setCachedVesselPhoto } from '@/services/caches/vesselCache';
import type { JobPost } from './jobPost';
import { conditionsOf, orderOf } from './jobsFilter';
import { rememberPosts } from './knownPosts';
import { isWebAddress } from './withPictures';

/** The newest published posts of these ranks (query keys); of all ranks when none is named. */
export async function readHomeJobs(
  compatiblePositions: readonly string[],
  limit: number,
): Promise<JobPost[]> {
  const jobs: JobPost[] = await queryPlainly({
    collection: 'jobs',
    conditions: conditionsOf({ compatiblePositions }),
    orderBy: orderOf({}),
    limit,
  });
  rememberPosts(jobs);
  for (const { vesselId, vesselPhotoUrl } of jobs)
    if (vesselId && isWebAddress(vesselPhotoUrl) && getCachedVesselPhoto(vesselId) !== vesselPhotoUrl)
      setCachedVesselPhoto(vesselId, vesselPhotoUrl);
  return jobs;
}
