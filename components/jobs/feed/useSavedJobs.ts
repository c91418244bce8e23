import { useMemo } from 'react';
import { useSavedJobIds } from '@/components/core/CandidateDataProvider';
import { useAuthUser } from '@/components/core/useAuth';
import { useLoaded } from '@/services/backend/useLoaded';
import type { JobFeed } from '@/services/jobs/JobFeed';
import type { JobPost } from '@/services/jobs/jobPost';
import { findKnownPost, rememberPosts } from '@/services/jobs/knownPosts';
import { loadPicturesOf } from '@/services/jobs/loadPicturesOf';
import { withPictures } from '@/services/jobs/withPictures';
import type { LoadedList } from '@/utils/loading';
import { quietly } from '@/utils/quietly';
import { useFeedState } from './useJobFeed';

/** The key names the account, then the posts. */
async function fetchSaved(key: string) {
  const [uid = '', list = ''] = key.split('/');
  const ids = list.split(',');
  const { fetchJobsByIds } = await import('@/services/jobs/fetchJobs');
  const found = await fetchJobsByIds(ids);
  const jobs = [...found.values()].filter((job) => job !== null);
  rememberPosts(jobs);
  // Deleted by its company: no card would ever let the bookmark be taken back.
  const { unsaveJob } = await import('@/services/jobs/savedJobs');
  for (const [id, job] of found) if (!job) unsaveJob(uid, id).catch(quietly);
  if (found.size < ids.length) throw new Error('unavailable');
  await loadPicturesOf(jobs);
  return found;
}

/** The saved posts, in the order of their ids. Those that the feed has not loaded are fetched; deleted ones stay away. */
export function useSavedJobs(feed: JobFeed): LoadedList<JobPost> {
  const saved = useSavedJobIds();
  const uid = useAuthUser()?.uid;
  const { jobs: loaded, loading } = useFeedState(feed);
  const listed = useMemo(() => new Map(loaded.map((job) => [job.id, job])), [loaded]);
  const missing = saved.items.filter((id) => !listed.has(id)).join();
  const {
    value: fetched,
    status,
    reload,
  } = useLoaded(!loading && missing && uid ? `${uid}/${missing}` : null, fetchSaved);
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
