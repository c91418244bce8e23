import type { ReactNode } from 'react';
import { useOneStop } from './useOneStop';
import { useRowEnds } from './useRowEnds';

type ScrollRowProps = {
  /** Names the row for screen readers. */
  label?: string;
  className?: string;
  children: ReactNode;
};

/**
 * A row that runs off the screen's edge. A mouse gets arrows where there is more; for the keyboard it is one Tab stop,
 * with arrow keys inside. Cards stand in a `CardRow`.
 */
export function ScrollRow({ label, className = 'gap-2', children }: ScrollRowProps) {
  const { ref: row, ...stop } = useOneStop<HTMLDivElement>();
  const { before, after, measure, arrows } = useRowEnds(row);
  return (
    <div className="relative -mx-5 lg:mx-0">
      <div
        ref={row}
        role="toolbar"
        {...stop}
        aria-label={label}
        onScroll={measure}
        className={`scroll-x whitespace-nowrap scroll-px-5 scroll-smooth px-5 py-1 motion-reduce:scroll-auto lg:px-0 pointer-fine:fade-ends pointer-fine:scroll-px-[72px] ${before ? '[--before:72px]' : ''} ${after ? '[--after:72px]' : ''} ${className}`}
      >
        {children}
      </div>
      {arrows}
    </div>
  );
}
