import { memo } from 'react';
import { useSavedJobIds } from '@/components/core/CandidateDataProvider';
import { useIsDesktop } from '@/components/core/useBreakpoints';
import { JobCard } from '@/components/jobs/JobCard';
import { useOpenJob } from '@/components/jobs/useOpenJob';
import { CardSkeleton } from '@/components/ui/CardSkeleton';
import { CardGrid } from '@/components/ui/lists/CardGrid';
import type { JobFeed } from '@/services/jobs/JobFeed';
import type { JobPost } from '@/services/jobs/jobPost';
import { isPublished } from '@/utils/jobs/postFacts';
import { useToggleSave } from './useToggleSave';

type JobCardsProps = {
  /** None while they load. */
  jobs: readonly JobPost[];
  feed: JobFeed;
  /** The seafarer's own choice, which may hold posts that are no longer published. */
  saved?: boolean;
};

const HEIGHT = 340;

/** Job posts as cards: three side by side on a desktop, else one beneath the other. */
export const JobCards = memo(function JobCards({ jobs, feed, saved }: JobCardsProps) {
  const isDesktop = useIsDesktop();
  const { items: savedJobIds } = useSavedJobIds();
  const openJob = useOpenJob(feed.find);
  const toggleSave = useToggleSave(feed.find);
  if (jobs.length === 0)
    return (
      <div className="grid gap-4 max-lg:[&>:nth-child(n+4)]:hidden lg:grid-cols-3 lg:gap-5">
        <CardSkeleton cards={6} />
      </div>
    );
  return (
    <CardGrid items={jobs} columns={isDesktop ? 3 : 1} cardHeight={HEIGHT}>
      {(job) => (
        <JobCard
          key={job.id}
          job={job}
          onClick={openJob}
          isSaved={saved || savedJobIds.includes(job.id)}
          onToggleSave={toggleSave}
          isExpired={saved && !isPublished(job)}
        />
      )}
    </CardGrid>
  );
});
