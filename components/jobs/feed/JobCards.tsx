/*
 * Draws posts as a grid of cards, or skeletons while there are none. The handlers for opening and
 * saving are both built on the feed's find. With saved set, each card counts as saved without a
 * look at the ids, and an unpublished post is marked as expired; in the plain feed that mark stays
 * off.
 */
import { memo } from 'react';
import { useSavedJobIds } from '@/components/core/CandidateDataProvider';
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

/** Job posts as cards. */
export const JobCards = memo(function JobCards({ jobs, feed, saved }: JobCardsProps) {
  const { items: savedJobIds } = useSavedJobIds();
  const openJob = useOpenJob(feed.find);
  const toggleSave = useToggleSave(feed.find);
  // An empty list is taken to mean "still loading", so a caller that truly has nothing to show
  // must draw its own notice.
  if (jobs.length === 0)
    return (
      <div className="card-grid max-lg:[&>:nth-child(n+4)]:hidden">
        <CardSkeleton cards={6} />
      </div>
    );
  return (
    <CardGrid items={jobs} cardHeight={HEIGHT}>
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
