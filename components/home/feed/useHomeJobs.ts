import { useCallback, useEffect, useState } from 'react';
import { useTabBadges } from '@/components/core/tabs/TabBadgeProvider';
import { useKeptFresh } from '@/components/core/useKeptFresh';
import { askAgain } from '@/services/backend/askAgain';
import { useNetworkStatus } from '@/services/backend/useNetworkStatus';
import { loadJobsFromCache, saveJobsToCache } from '@/services/jobs/jobListCache';
import type { JobPost } from '@/services/jobs/jobPost';
import { rememberPosts } from '@/services/jobs/knownPosts';
import { countNewSinceVisit } from '@/services/jobs/lastJobsVisit';
import { loadPicturesOf } from '@/services/jobs/loadPicturesOf';
import { readHomeJobs } from '@/services/jobs/readHomeJobs';
import { withPictures } from '@/services/jobs/withPictures';
import { isPublished } from '@/utils/jobs/postFacts';
import type { LoadStatus } from '@/utils/loading';
import { uyumluPozisyonlar } from '@/utils/ranks/rankLadder';
import { newestFirst } from './homeJobs';

const FIRST = 20;
const MOST = 30;
const LIFETIME = 5000; // somebody who only passes by asks for nothing

const pictured = (jobs: readonly JobPost[]) => {
  const now = jobs.map(withPictures);
  return now.some((job, at) => job !== jobs[at]) ? now : jobs;
};

const suit = (jobs: readonly JobPost[], ranks: readonly string[]) =>
  ranks.length === 0 || jobs.every(({ positionNormalized = '' }) => ranks.includes(positionNormalized));

/** The newest posts that this seafarer may apply for. Those of the last visit stand there until they come. */
export function useHomeJobs(position: string | undefined) {
  const { isOnline } = useNetworkStatus();
  const [jobs, setJobs] = useState<readonly JobPost[]>([]);
  const [status, setStatus] = useState<LoadStatus>('loading');
  const [limit, setLimit] = useState(FIRST);
  const [asked, setAsked] = useState(0);
  const reload = () => setAsked(asked + 1);
  useKeptFresh(jobs, reload, LIFETIME);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `asked` has them loaded anew
  useEffect(() => {
    let isOver = false;
    const load = async () => {
      const ranks = uyumluPozisyonlar(position);
      // A copy that cannot be read is none.
      const last = await loadJobsFromCache()
        .then(({ jobs }) => jobs.filter(isPublished))
        .catch(() => []);
      if (isOver) return; // a profile that this device remembers changes the rank in the same breath
      // Without a connection the posts of another rank are better than none.
      if (last.length > 0 && (!isOnline || suit(last, ranks))) {
        rememberPosts(last);
        setJobs(pictured(last));
      }
      if (!isOnline) return;
      const found = (await askAgain(() => readHomeJobs(ranks, limit))).sort(newestFirst);
      void saveJobsToCache(found); // also when the last copy could not be drawn, which ends this list
      if (isOver) return;
      setJobs(pictured(found));
      setStatus('ready');
      await loadPicturesOf(found);
      if (!isOver) setJobs(pictured);
    };
    setStatus('loading');
    load().catch(() => isOver || setStatus('failed'));
    return () => {
      isOver = true;
    };
  }, [position, limit, isOnline, asked]);

  const { setJobsBadge } = useTabBadges();
  useEffect(() => {
    if (jobs.length > 0) setJobsBadge(countNewSinceVisit(jobs));
  }, [jobs, setJobsBadge]);

  const loadMore = useCallback(() => setLimit((now) => (jobs.length >= now ? MOST : now)), [jobs]);
  return { jobs, status, reload, loadMore };
}
