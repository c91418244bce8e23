import { useEffect, useState } from 'react';
import { getCachedLogo } from '@/services/caches/logoCache';
import type { JobPost } from '@/services/jobs/jobPost';
import { readCompany, readJob, readShip } from '@/services/jobs/readJobPage';
import type { Ship } from '@/services/ships/ship';

export type JobPage = {
  job?: JobPost;
  ship?: Ship;
  logo?: string;
  companyText?: string;
  /** Until the post itself is there; the rest arrives by and by, or not at all. */
  loading: boolean;
};

export function useJobPage(id: string | undefined): JobPage {
  const [page, setPage] = useState<JobPage>({ loading: true });
  useEffect(() => {
    if (!id) return;
    let isOver = false;
    const add = (part: Partial<JobPage>) => {
      if (!isOver) setPage((last) => ({ ...last, ...part }));
    };
    const load = async () => {
      const job = (await readJob(id)) ?? undefined;
      const logo = job?.companyUid && getCachedLogo(job.companyUid);
      add({ job, logo: logo || undefined, loading: false });
      if (!job) return;
      readCompany(job).then(add, () => {});
      readShip(job).then(
        (ship) => add({ ship }),
        () => {},
      );
    };
    load().catch(() => add({ loading: false }));
    return () => {
      isOver = true;
    };
  }, [id]);
  return page;
}
