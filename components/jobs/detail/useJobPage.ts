import { useEffect, useState } from 'react';
import { askAgain } from '@/services/backend/askAgain';
import { getCachedLogo } from '@/services/caches/logoCache';
import type { JobPost } from '@/services/jobs/jobPost';
import { findKnownPost } from '@/services/jobs/knownPosts';
import { readCompany, readJob, readShip } from '@/services/jobs/readJobPage';
import { isWebAddress } from '@/services/jobs/withPictures';
import { codeOf } from '@/services/logging/errorFields';
import type { Ship } from '@/services/ships/ship';

export type JobPage = {
  job?: JobPost;
  ship?: Ship;
  logo?: string;
  companyText?: string;
  /** Until the backend has told of the post itself; the rest arrives by and by, or not at all. */
  loading: boolean;
};

/** Nothing is known of the post, and nobody could tell. */
type CutOff = { isCutOff: boolean; retry: () => void };

export function useJobPage(id: string | undefined): JobPage & CutOff {
  const [page, setPage] = useState<JobPage>({ loading: true });
  const [isCutOff, setCutOff] = useState(false);
  useEffect(() => {
    if (!id || isCutOff) return;
    let isOver = false;
    const add = (part: Partial<JobPage>) => {
      if (!isOver) setPage((last) => ({ ...last, ...part }));
    };
    const show = (job: JobPost) => {
      add({ job, logo: [getCachedLogo(job.companyUid ?? ''), job.companyLogo].find(isWebAddress) });
      readCompany(job).then(add, () => {});
      readShip(job).then(
        (ship) => add({ ship }),
        () => {},
      );
    };
    const load = async () => {
      const known = findKnownPost(id);
      if (known) show(known);
      const job = (await askAgain(() => readJob(id))) ?? undefined;
      add({ job, loading: false });
      if (job && !known) show(job);
    };
    load().catch((error) => {
      const isKnown = findKnownPost(id) || codeOf(error) === 'permission-denied';
      if (isKnown) add({ loading: false });
      else if (!isOver) setCutOff(true);
    });
    return () => {
      isOver = true;
    };
  }, [id, isCutOff]);
  return { ...page, isCutOff, retry: () => setCutOff(false) };
}
