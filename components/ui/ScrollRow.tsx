import { ChevronLeft, ChevronRight } from 'lucide-react';
import { type ReactNode, useEffect, useState } from 'react';
import { useOneStop } from './useOneStop';

type ScrollRowProps = {
  /** Names the row for screen readers. */
  label?: string;
  className?: string;
  children: ReactNode;
};

/**
 * A row that runs off the screen's edge. A mouse gets arrows where there is more; for the keyboard it is one Tab stop,
 * with arrow keys inside.
 */
export function ScrollRow({ label, className = 'gap-2', children }: ScrollRowProps) {
  const { ref: row, ...stop } = useOneStop<HTMLDivElement>();
  const [before, setBefore] = useState(false);
  const [after, setAfter] = useState(false);

  const measure = () => {
    if (!row.current) return; // its screen is hidden
    const { scrollLeft, scrollWidth, clientWidth } = row.current;
    setBefore(scrollLeft > 4);
    setAfter(scrollLeft + clientWidth < scrollWidth - 4);
  };
  // After every render: other children may need more or less room.
  useEffect(() => {
    const observer = new ResizeObserver(measure);
    observer.observe(row.current!);
    return () => observer.disconnect();
  });

  const turn = (direction: 1 | -1) =>
    row.current!.scrollBy({ left: direction * row.current!.clientWidth * 0.8 });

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
      {before && <Arrow icon={ChevronLeft} className="left-1 lg:left-0" onClick={() => turn(-1)} />}
      {after && <Arrow icon={ChevronRight} className="right-1 lg:right-0" onClick={() => turn(1)} />}
    </div>
  );
}

type ArrowProps = { icon: typeof ChevronLeft; className: string; onClick: () => void };

function Arrow({ icon: Glyph, className, onClick }: ArrowProps) {
  return (
    <button
      type="button"
      aria-hidden
      tabIndex={-1}
      onClick={onClick}
      className={`press absolute top-1/2 hidden size-9 -translate-y-1/2 place-items-center rounded-full border border-line bg-card text-ink-sub shadow-card hover:text-ink pointer-fine:grid ${className}`}
    >
      <Glyph className="size-5" />
    </button>
  );
}
