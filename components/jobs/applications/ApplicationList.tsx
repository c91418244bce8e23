import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useIsDesktop } from '@/components/core/useBreakpoints';
import { LongList, type LongListHandle } from '@/components/ui/lists/LongList';
import type { Application } from '@/services/applications/application';
import { handshakeStepOf } from '@/utils/applications/handshakeStep';
import { ApplicationCard, type ApplicationCardProps } from './ApplicationCard';
import { RescheduleDialog } from './RescheduleDialog';
import type { Highlight } from './useHighlight';

type ApplicationListProps = Omit<ApplicationCardProps, 'item' | 'isHighlighted' | 'onSuggestNewTime'> & {
  applications: readonly Application[];
  /** To bring into view. */
  highlight?: Highlight | null;
};

/** Two columns on a desktop, else one. */
export function ApplicationList({ applications, ...card }: ApplicationListProps) {
  const isDesktop = useIsDesktop();
  const columns = useMemo(
    () => (isDesktop && applications.length > 1 ? inTwoColumns(applications) : [applications]),
    [applications, isDesktop],
  );
  const [rescheduled, setRescheduled] = useState<Application | null>(null);
  return (
    <>
      <div className={columns.length > 1 ? 'grid grid-cols-2 items-start gap-5' : 'lg:max-w-[720px]'}>
        {columns.map((column, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the left column and the right one
          <div key={at} className="min-w-0">
            <Column applications={column} onSuggestNewTime={setRescheduled} {...card} />
          </div>
        ))}
      </div>
      <RescheduleDialog application={rescheduled} user={card.user} onClose={() => setRescheduled(null)} />
    </>
  );
}

type ColumnProps = ApplicationListProps & Pick<ApplicationCardProps, 'onSuggestNewTime'>;

const CARD_HEIGHT = 250;
/** Roughly, with the panel of a step and without. */
const heightOf = (application: Application) => (handshakeStepOf(application) ? 480 : 140);

/** Each goes on where the other column is longer, so that the first ones stand at the top of both. */
function inTwoColumns(applications: readonly Application[]) {
  const columns: [Application[], Application[]] = [[], []];
  let lead = 0; // by how much the left one is longer
  for (const application of applications) {
    const isLeft = lead <= 0;
    columns[isLeft ? 0 : 1].push(application);
    lead += isLeft ? heightOf(application) : -heightOf(application);
  }
  return columns;
}

const UNTIL_DRAWN = 400;
/** Where a card that is brought into view stands: this part of the window lies above it. */
const VIEW_POSITION = 0.1;

function Column({ applications, highlight, ...card }: ColumnProps) {
  const cards = useRef<LongListHandle>(null);
  const bringIntoView = useEffectEvent((wanted: string) => {
    const index = applications.findIndex(({ id }) => id === wanted);
    const offset = -VIEW_POSITION * (cards.current?.viewportSize ?? 0);
    if (index >= 0) cards.current?.scrollToIndex(index, { align: 'start', offset, smooth: true });
  });
  useEffect(() => {
    if (!highlight) return;
    const scrolling = setTimeout(() => bringIntoView(highlight.id), UNTIL_DRAWN);
    return () => clearTimeout(scrolling);
  }, [highlight]);

  return (
    <LongList ref={cards} items={applications} height={CARD_HEIGHT}>
      {(application) => (
        <div key={application.id} className="pb-4">
          <ApplicationCard item={application} isHighlighted={application.id === highlight?.id} {...card} />
        </div>
      )}
    </LongList>
  );
}
