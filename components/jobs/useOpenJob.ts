/*
 * Gives a list one handler for all its cards. It navigates first and only then records the view,
 * so a post that findJob doesn't know still opens, just without being tracked.
 */
import { useCallback } from 'react';
import { useAuthUser } from '@/components/core/useAuth';
import { useRouter } from '@/router';
import { trackJobView } from '@/services/backend/analyticsEvents';
import type { JobPost } from '@/services/jobs/jobPost';
import { markJobViewed } from '@/services/jobs/viewedJobs';
import { companyNameOf } from '@/utils/jobs/postFacts';
import { letOthersGoFirst } from '@/utils/precedence';
import { quietly } from '@/utils/quietly';

/** What a press on a job card does. `findJob` knows the posts of the list and must stay the same function. */
export function useOpenJob(findJob: (jobId: string) => JobPost | undefined) {
  const router = useRouter();
  const uid = useAuthUser()?.uid;
  // Stays the same function while router, uid and findJob do, so memoised cards needn't render
  // again.
  return useCallback(
    (jobId: string) => {
      router.push(`/job/${encodeURIComponent(jobId)}`);
      const job = findJob(jobId);
      if (job) trackJobView(jobId, job.title || job.position || '', companyNameOf(job));
      // Guests get neither the mark nor the reward. The reward runs on its own, and its failure
      // doesn't reach the user.
      if (uid) {
        markJobViewed(jobId);
        letOthersGoFirst()
          .then(() => import('@/services/jobs/rewardOpening'))
          .then(({ rewardOpening }) => rewardOpening(uid, jobId))
          .catch(quietly);
      }
    },
    [router, uid, findJob],
  );
}
