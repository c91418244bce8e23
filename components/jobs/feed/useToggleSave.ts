import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useSavedJobIds } from '@/components/core/CandidateDataProvider';
import { useAuth } from '@/components/core/useAuth';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { useRouter } from '@/router';
import { trackJobSave } from '@/services/backend/analyticsEvents';
import type { JobPost } from '@/services/jobs/jobPost';
import { quietly } from '@/utils/quietly';

/** Saves a post or takes it back. The live list of saved posts shows it; a guest is asked to sign in. */
export function useToggleSave(findJob: (jobId: string) => JobPost | undefined) {
  const router = useRouter();
  const uid = useOwnProfile()?.uid;
  const { user, userData } = useAuth();
  const { items: savedJobIds } = useSavedJobIds();
  // The function stays the same, or one saved post would draw every card anew.
  const saved = useRef(savedJobIds);
  useEffect(() => {
    saved.current = savedJobIds;
  }, [savedJobIds]);

  const toggle = useCallback(
    async (owner: string, jobId: string) => {
      const isSaved = saved.current.includes(jobId);
      try {
        const { saveJob, unsaveJob } = await import('@/services/jobs/savedJobs');
        if (isSaved) return await unsaveJob(owner, jobId);
        await saveJob(owner, jobId);
        const job = findJob(jobId);
        if (job) trackJobSave(jobId, job.title || job.position || '');
      } catch (error) {
        // The live list then shows that nothing has changed.
        quietly(error);
      }
    },
    [findJob],
  );

  // Pressed while the device remembers an account that the backend has yet to confirm.
  const waiting = useRef(new Set<string>());
  const isExpected = user !== null || userData !== null;
  const catchUp = useEffectEvent((owner: string) => {
    for (const jobId of waiting.current) void toggle(owner, jobId);
    waiting.current.clear();
  });
  useEffect(() => {
    if (uid) catchUp(uid);
    else if (!isExpected) waiting.current.clear();
  }, [uid, isExpected]);

  return useCallback(
    (jobId: string) => {
      if (uid) void toggle(uid, jobId);
      else if (!isExpected) router.push('/login');
      else if (!waiting.current.delete(jobId)) waiting.current.add(jobId);
    },
    [router, uid, isExpected, toggle],
  );
}
