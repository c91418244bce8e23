import { useCallback, useMemo, useRef } from 'react';
import { useIsDesktop } from '@/components/core/useBreakpoints';
import { LongList, type LongListHandle } from '@/components/ui/lists/LongList';
import { useParams } from '@/router';
import type { Application } from '@/services/applications/application';
import { handshakeStepOf } from '@/services/applications/handshakeStep';
import { ApplicationCard, type ApplicationCardProps } from './ApplicationCard';
import { useHighlight } from './useHighlight';

type ApplicationListProps = Omit<ApplicationCardProps, 'item' | 'isHighlighted'> & {
  applications: readonly Application[];
};

/** Two columns on a desktop, else one. The address may name an application to bring into view. */
export function ApplicationList({ applications, ...card }: ApplicationListProps) {
  const isDesktop = useIsDesktop();
  const columns = useMemo(
    () => (isDesktop && applications.length > 1 ? inTwoColumns(applications) : [applications]),
    [applications, isDesktop],
  );
  return (
    <div className={columns.length > 1 ? 'grid grid-cols-2 items-start gap-5' : 'lg:max-w-[720px]'}>
      {columns.map((column, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the left column and the right one
        <div key={at} className="min-w-0">
          <Column applications={column} {...card} />
        </div>
      ))}
    </div>
  );
}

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

/** Where a card that is brought into view stands: this part of the window lies above it. */
const VIEW_POSITION = 0.1;

function Column({ applications, ...card }: ApplicationListProps) {
  const { applicationId } = useParams<{ applicationId: string }>();
  const cards = useRef<LongListHandle>(null);
  const bringIntoView = useCallback((index: number) => {
    const offset = -VIEW_POSITION * (cards.current?.viewportSize ?? 0);
    cards.current?.scrollToIndex(index, { align: 'start', offset, smooth: true });
  }, []);
  const highlighted = useHighlight(applicationId, applications, bringIntoView);

  return (
    <LongList ref={cards} items={applications} height={CARD_HEIGHT}>
      {(application) => (
        <div key={application.id} className="pb-4">
          <ApplicationCard item={application} isHighlighted={application.id === highlighted} {...card} />
        </div>
      )}
    </LongList>
  );
}
