import { Children, type ReactNode, type RefObject, useRef } from 'react';
import { useRowEnds } from './useRowEnds';

type CardRowProps = {
  /** Names the row for screen readers. */
  label: string;
  /** Of each card: "w-60". */
  width: string;
  gap?: string;
  /** Nothing in the cards can be pressed: the arrow keys scroll the row itself. */
  toRead?: boolean;
  row?: RefObject<HTMLUListElement | null>;
  /** The row has come to rest. */
  onScrollEnd?: () => void;
  children: ReactNode;
};

/** Cards side by side that run off the screen's edge; the row stops at the start of a card. */
export function CardRow({ label, width, gap = 'gap-4', toRead, row, onScrollEnd, children }: CardRowProps) {
  const ownRow = useRef<HTMLUListElement>(null);
  const list = row ?? ownRow;
  const { before, after, measure, arrows } = useRowEnds(list);
  return (
    <div className="relative -mx-5 lg:-mx-2">
      <ul
        ref={list}
        tabIndex={toRead ? 0 : undefined}
        aria-label={label}
        onScroll={measure}
        onScrollEnd={onScrollEnd}
        // The cards' shadows need room within what scrolls.
        className={`-outline-offset-2 scroll-x -my-2 snap-x snap-mandatory scroll-px-5 scroll-smooth px-5 py-2 motion-reduce:scroll-auto lg:scroll-px-2 lg:px-2 pointer-fine:fade-ends ${before ? '[--before:40px]' : ''} ${after ? '[--after:40px]' : ''} ${gap}`}
      >
        {Children.map(children, (card) => (
          <li className={`shrink-0 snap-start ${width}`}>{card}</li>
        ))}
      </ul>
      {arrows}
    </div>
  );
}
