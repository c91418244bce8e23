import { useCallback, useRef } from 'react';
import { LongList, type LongListHandle } from '@/components/ui/lists/LongList';
import { useParams } from '@/router';
import type { Application } from '@/services/applications/application';
import { ApplicationCard, type ApplicationCardProps } from './ApplicationCard';
import { useHighlight } from './useHighlight';

type ApplicationListProps = Pick<ApplicationCardProps, 'user' | 'onSuggestNewTime'> & {
  applications: readonly Application[];
};

const CARD_HEIGHT = 250;
/** Where a card that is brought into view stands: this part of the window lies above it. */
const VIEW_POSITION = 0.1;

/** Draws only the cards in view. The address may name one to bring there. */
export function ApplicationList({ applications, ...card }: ApplicationListProps) {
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
