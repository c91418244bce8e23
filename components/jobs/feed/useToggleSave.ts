import { useCallback, useEffect, useRef } from 'react';
import { useSavedJobIds } from '@/components/core/CandidateDataProvider';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { useRouter } from '@/router';
import { trackJobSave } from '@/services/analyticsEvents';
import type { JobPost } from '@/services/jobs/jobPost';

/** Saves a post or takes it back. The live list of saved posts shows it; a guest is asked to sign in. */
export function useToggleSave(findJob: (jobId: string) => JobPost | undefined) {
  const router = useRouter();
  const uid = useOwnProfile()?.uid;
  const { items: savedJobIds } = useSavedJobIds();
  // The function stays the same, or one saved post would draw every card anew.
  const saved = useRef(savedJobIds);
  useEffect(() => {
    saved.current = savedJobIds;
  }, [savedJobIds]);

  return useCallback(
    async (jobId: string) => {
      if (!uid) return router.push('/login');
      const isSaved = saved.current.includes(jobId);
      try {
        const { saveJob, unsaveJob } = await import('@/services/jobs/savedJobs');
        if (isSaved) return await unsaveJob(uid, jobId);
        await saveJob(uid, jobId);
        const job = findJob(jobId);
        if (job) trackJobSave(jobId, job.title || job.position || '');
      } catch {
        // The live list then shows that nothing has changed.
      }
    },
    [router, uid, findJob],
  );
}
