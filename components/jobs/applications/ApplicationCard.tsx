import { type ComponentType, memo } from 'react';
import { ErrorBoundary } from '@/components/core/ErrorBoundary';
import { useRouter } from '@/router';
import { type HandshakeStep, handshakeStepOf } from '@/utils/applications/handshakeStep';
import { ApplicationSummary } from './ApplicationSummary';
import { DutyCallPanel } from './DutyCallPanel';
import { InterviewPanel } from './InterviewPanel';
import { InterviewRequestPanel } from './InterviewRequestPanel';
import { OfferPanel } from './OfferPanel';
import type { AppliedJob, StepProps } from './stepProps';

export type ApplicationCardProps = Omit<StepProps, 'job'> & {
  findJob?: (jobId: string) => AppliedJob | null | undefined;
  /** Opens the post; without it the card goes to its page. */
  onJobClick?: (jobId: string) => void;
  isHighlighted?: boolean;
};

const PANELS: Record<HandshakeStep, ComponentType<StepProps>> = {
  request: InterviewRequestPanel,
  confirmed: (props) => <InterviewPanel step="confirmed" {...props} />,
  questions: (props) => <InterviewPanel step="questions" {...props} />,
  answered: (props) => <InterviewPanel step="answered" {...props} />,
  offer: OfferPanel,
  dutyCall: DutyCallPanel,
};

const BORDERS: { [step in HandshakeStep]?: string } = {
  request: 'border-sky-300 dark:border-sky-500/40',
  offer: 'border-violet-300 dark:border-violet-500/40',
  questions: 'border-amber-300 dark:border-amber-500/40',
};
const HIGHLIGHT = 'border-[2.5px] border-sky-400 ring-4 ring-sky-400/20';

function Card({
  item,
  user,
  findJob,
  onJobClick,
  isHighlighted = false,
  onSuggestNewTime,
}: ApplicationCardProps) {
  const router = useRouter();
  const step = handshakeStepOf(item);
  const Panel = step && PANELS[step];
  const { jobId, jobStatus } = item;
  const job = jobId ? findJob?.(jobId) : null;
  const openJob = () => jobId && (onJobClick ? onJobClick(jobId) : router.push(`/job/${jobId}`));
  const border = isHighlighted ? HIGHLIGHT : `border ${(step && BORDERS[step]) || 'border-line'}`;
  return (
    <article
      aria-current={isHighlighted || undefined}
      className={`rounded-card bg-card text-ink shadow-card transition-shadow duration-180 ${border}`}
    >
      {Panel && <Panel item={item} user={user} job={job} onSuggestNewTime={onSuggestNewTime} />}
      <ApplicationSummary
        item={item}
        job={job}
        onOpen={jobId && jobStatus !== 'deleted' ? openJob : undefined}
        below={step}
      />
    </article>
  );
}

/** The live list brings new objects for every application when one has changed. */
const isSame = (
  { item, ...before }: ApplicationCardProps,
  { item: newItem, ...after }: ApplicationCardProps,
) =>
  Object.entries(after).every(([name, value]) => before[name as keyof typeof before] === value) &&
  (item === newItem || JSON.stringify(item) === JSON.stringify(newItem));

/**
 * One application of the signed-in seafarer, with every move that is theirs to make. Both sides and years of older
 * screens have written into it: one that cannot be read must not take the list along.
 */
export const ApplicationCard = memo(
  (props: ApplicationCardProps) => (
    <ErrorBoundary instead="Bu başvuru şu anda gösterilemiyor." of={[props.item]}>
      <Card {...props} />
    </ErrorBoundary>
  ),
  isSame,
);
