import { useMemo } from 'react';
import { useSavedJobIds } from '@/components/core/CandidateDataProvider';
import type { JobFeed } from '@/services/jobs/JobFeed';
import type { JobPost } from '@/services/jobs/jobPost';
import { findKnownPost, rememberPosts } from '@/services/jobs/knownPosts';
import { loadPicturesOf } from '@/services/jobs/loadPicturesOf';
import { withPictures } from '@/services/jobs/withPictures';
import { useLoaded } from '@/services/liveData/useLoaded';
import type { LoadedList } from '@/utils/loading';
import { useFeedState } from './useJobFeed';

async function fetchSaved(key: string) {
  const ids = key.split(',');
  const { fetchJobsByIds } = await import('@/services/jobs/fetchJobs');
  const found = await fetchJobsByIds(ids);
  const jobs = [...found.values()].filter((job) => job !== null);
  rememberPosts(jobs);
  if (found.size < ids.length) throw new Error('unavailable');
  await loadPicturesOf(jobs);
  return found;
}

/** The saved posts, in the order of their ids. Those that the feed has not loaded are fetched; deleted ones stay away. */
export function useSavedJobs(feed: JobFeed): LoadedList<JobPost> {
  const saved = useSavedJobIds();
  const { jobs: loaded, loading } = useFeedState(feed);
  const listed = useMemo(() => new Map(loaded.map((job) => [job.id, job])), [loaded]);
  const missing = saved.items.filter((id) => !listed.has(id)).join();
  const { value: fetched, status, reload } = useLoaded((!loading && missing) || null, fetchSaved);
  const items = useMemo(
    () =>
      saved.items.flatMap((id) => {
        const job = listed.get(id) ?? (fetched ? fetched.get(id) : findKnownPost(id));
        return job ? withPictures(job) : [];
      }),
    [saved.items, listed, fetched],
  );
  if (saved.status !== 'ready') return { ...saved, items };
  return { items, status: loading && missing ? 'loading' : status, reload };
}
