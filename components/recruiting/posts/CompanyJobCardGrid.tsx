/*
 * Draws one card per post in the order given and works out for each how many of its applications
 * are new, from the times in `viewed`. The breakpoint is read once here and handed down, so that a
 * change of width reaches the cards together.
 */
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

export function CompanyJobCardGrid({ jobs, viewed, actions }: CompanyJobCardGridProps) {
  const isDesktop = useIsDesktop();
  return (
    <div className="card-grid">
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
