import { useEffect, useState } from 'react';
import type { JobPost } from '@/services/jobs/jobPost';
import { fetchSalaryPosts } from '@/services/salary/salaryPosts';

type Read = { jobs: readonly JobPost[]; rank: string | null; hasFailed: boolean };

/** Published posts of a rank. Until they are there, and when they can't be read, the former ones stay. */
export function useSalaryPosts(rank: string) {
  const [read, setRead] = useState<Read>({ jobs: [], rank: null, hasFailed: false });
  const isLoading = read.rank !== rank;

  useEffect(() => {
    if (!isLoading) return;
    let isWanted = true;
    fetchSalaryPosts(rank).then(
      (jobs) => isWanted && setRead({ jobs, rank, hasFailed: false }),
      () => isWanted && setRead(({ jobs }) => ({ jobs, rank, hasFailed: true })),
    );
    return () => {
      isWanted = false;
    };
  }, [rank, isLoading]);

  const retry = () => setRead((last) => ({ ...last, rank: null }));
  return { jobs: read.jobs, isLoading, hasFailed: read.hasFailed, retry };
}
