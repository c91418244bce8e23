import type { JobPost } from '@/services/jobs/jobPost';
import { titleOf } from './jobCardTexts';
import { NewBadge } from './NewBadge';

/** Letters that surely fit into a line: on a phone and in three columns, and in the cards of a row. */
const LINE = { wide: 19, narrow: 15 };
/** The badge takes the room of so many. */
const BADGE = 4;

function linesOf(title: string, length: number): string[] {
  const lines: string[] = [];
  for (const word of title.split(' ')) {
    const longer = lines.length > 0 ? `${lines.at(-1)} ${word}` : word;
    if (lines.length > 0 && longer.length <= length) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}

type CardTitleProps = { job: JobPost; isNarrow: boolean };

export function CardTitle({ job, isNarrow }: CardTitleProps) {
  const title = titleOf(job);
  const badge = <NewBadge job={job} />;
  const length = LINE[isNarrow ? 'narrow' : 'wide'];
  const fitsBeside = (text: string) => text.length <= length - BADGE;
  const [, second = '', third] = linesOf(title, length);
  if (third === undefined && fitsBeside(second))
    return (
      <>
        {title}
        {badge}
      </>
    );
  // The end of a long title is cut off: there the badge floats beneath the first line, or in it where the second begins
  // with a word too long to stand beside it. Wide cards have one line.
  return (
    <>
      {fitsBeside(`${second.split(' ')[0]} …`) && <i className="float-right h-[1lh] @min-[420px]:hidden" />}
      <span className="float-right clear-right @min-[420px]:hidden">{badge}</span>
      {title}
      <span className="@max-[420px]:hidden">{badge}</span>
    </>
  );
}
