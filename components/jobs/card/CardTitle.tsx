import type { JobPost } from '@/services/jobs/jobPost';
import { titleOf } from './jobCardTexts';
import { NewBadge } from './NewBadge';

/** What surely fits into two lines beside the badge: on a phone and in three columns, and in the cards of a row. */
const TWO_LINES = { wide: 34, narrow: 24 };

type CardTitleProps = { job: JobPost; isNarrow: boolean };

export function CardTitle({ job, isNarrow }: CardTitleProps) {
  const title = titleOf(job);
  const badge = <NewBadge job={job} />;
  if (title.length <= TWO_LINES[isNarrow ? 'narrow' : 'wide'])
    return (
      <>
        {title}
        {badge}
      </>
    );
  // The end of a long title is cut off: there the badge floats beneath the first line. Wide cards have one line.
  return (
    <>
      <i className="float-right h-[1lh] @min-[420px]:hidden" />
      <span className="float-right clear-right @min-[420px]:hidden">{badge}</span>
      {title}
      <span className="@max-[420px]:hidden">{badge}</span>
    </>
  );
}
