import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { Virtualizer, type VirtualizerHandle } from 'virtua';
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
  const list = useRef<HTMLDivElement>(null);
  const screen = useRef<HTMLElement>(null);
  const cards = useRef<VirtualizerHandle>(null);
  const [top, setTop] = useState<number>();

  // The whole screen scrolls, so that the cards have to know what lies above them.
  useLayoutEffect(() => {
    screen.current = list.current?.closest<HTMLElement>('.screen') ?? null;
    if (!screen.current || !list.current) return;
    const { current: scrolled } = screen;
    const above = list.current.getBoundingClientRect().top - scrolled.getBoundingClientRect().top;
    setTop(above + scrolled.scrollTop);
  }, []);

  const bringIntoView = useCallback((index: number) => {
    const offset = -VIEW_POSITION * (cards.current?.viewportSize ?? 0);
    cards.current?.scrollToIndex(index, { align: 'start', offset, smooth: true });
  }, []);
  const highlighted = useHighlight(applicationId, applications, bringIntoView);

  return (
    <div ref={list}>
      {top !== undefined && (
        <Virtualizer
          ref={cards}
          data={applications}
          itemSize={CARD_HEIGHT}
          scrollRef={screen}
          startMargin={top}
        >
          {(application) => (
            <div key={application.id} className="pb-4">
              <ApplicationCard item={application} isHighlighted={application.id === highlighted} {...card} />
            </div>
          )}
        </Virtualizer>
      )}
    </div>
  );
}
