import { useIsDesktop } from '@/components/core/useBreakpoints';
import type { JobPost } from '@/services/jobs/jobPost';
import { newApplicationsOf, type ViewedTimes } from '@/services/jobs/viewedApplicants';
import { CompanyJobCard, type PostActions } from './CompanyJobCard';

type CompanyJobCardGridProps = {
  jobs: readonly JobPost[];
  viewed: ViewedTimes;
  /** The same functions at every drawing, or all cards are drawn anew. */
  actions: PostActions;
};

export const CARD_GRID = 'grid gap-3 md:grid-cols-2 lg:grid-cols-3';

export function CompanyJobCardGrid({ jobs, viewed, actions }: CompanyJobCardGridProps) {
  const isDesktop = useIsDesktop();
  return (
    <div className={CARD_GRID}>
      {jobs.map((job) => (
        <CompanyJobCard
          key={job.id}
          job={job}
          newApplicationCount={newApplicationsOf(job, viewed)}
          isDesktop={isDesktop}
          {...actions}
        />
      ))}
    </div>
  );
}
