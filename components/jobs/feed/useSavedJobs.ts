import { useEffect, useMemo, useState } from 'react';
import { useCandidateData } from '@/components/core/CandidateDataProvider';
import type { JobFeed } from '@/services/jobs/JobFeed';
import type { JobPost } from '@/services/jobs/jobPost';
import { rememberPosts } from '@/services/jobs/knownPosts';
import { loadPicturesOf } from '@/services/jobs/loadPicturesOf';
import { withPictures } from '@/services/jobs/withPictures';
import { useFeedState } from './useJobFeed';

async function fetchSaved(ids: readonly string[]) {
  const { fetchJobsByIds } = await import('@/services/jobs/fetchJobs');
  const jobs = await fetchJobsByIds(ids);
  rememberPosts(jobs);
  await loadPicturesOf(jobs);
  return jobs.map(withPictures);
}

/** The saved posts, in the order of their ids. Those that the feed has not loaded are fetched; deleted ones stay away. */
export function useSavedJobs(feed: JobFeed) {
  const { savedJobIds, loadingSavedJobs } = useCandidateData();
  const { jobs: loaded, loading } = useFeedState(feed);
  const [fetched, setFetched] = useState<ReadonlyMap<string, JobPost>>(new Map());
  const [settled, setSettled] = useState<readonly string[]>([]);

  const known = useMemo(
    () => new Map([...fetched, ...loaded.map((job) => [job.id, job] as const)]),
    [fetched, loaded],
  );
  const missing = savedJobIds.filter((id) => !known.has(id)).join();

  // biome-ignore lint/correctness/useExhaustiveDependencies: every new list of the feed is a reason to ask again
  useEffect(() => {
    if (loading || !missing) return;
    const ids = missing.split(',');
    fetchSaved(ids)
      .then((jobs) => {
        if (jobs.length)
          setFetched((last) => new Map([...last, ...jobs.map((job) => [job.id, job] as const)]));
      })
      .catch(() => {})
      .finally(() => setSettled(ids));
  }, [missing, loading, loaded]);

  const jobs = useMemo(() => savedJobIds.flatMap((id) => known.get(id) ?? []), [savedJobIds, known]);
  const isWaiting = loadingSavedJobs || (missing !== '' && missing !== settled.join());
  return { jobs, isWaiting };
}
