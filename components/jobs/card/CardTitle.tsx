import type { JobPost } from '@/services/jobs/jobPost';
import { titleOf } from './jobCardTexts';
import { NewBadge } from './NewBadge';

/** A longer title does not fit into the two lines of a card on a phone, nor of three cards side by side. */
const TWO_LINES = 34;

/** The badge never stands on a line of its own, nor is it cut off with the end of a long title. */
export function CardTitle({ job }: { job: JobPost }) {
  const title = titleOf(job);
  if (title.length > TWO_LINES)
    return (
      <>
        {/* Beneath the first line; the second flows around it. */}
        <i className="float-right h-[1lh] @min-[420px]:hidden" />
        <span className="float-right clear-right ml-1 @min-[420px]:hidden">
          <NewBadge job={job} />
        </span>
        {title}
        <span className="@max-[420px]:hidden">
          {' '}
          <NewBadge job={job} />
        </span>
      </>
    );
  const lastWord = title.lastIndexOf(' ') + 1;
  return (
    <>
      {title.slice(0, lastWord)}
      <span className="whitespace-nowrap">
        {title.slice(lastWord)} <NewBadge job={job} />
      </span>
    </>
  );
}
