import { ChevronLeft, ChevronRight } from 'lucide-react';
import { type RefObject, useEffect, useState } from 'react';

/** For a row that scrolls sideways: which of its ends hide more, and the arrows that bring it into sight. */
export function useRowEnds(row: RefObject<HTMLElement | null>) {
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
  const arrows = (
    <>
      {before && <Arrow icon={ChevronLeft} className="left-1 lg:left-0" onClick={() => turn(-1)} />}
      {after && <Arrow icon={ChevronRight} className="right-1 lg:right-0" onClick={() => turn(1)} />}
    </>
  );
  return { before, after, measure, arrows };
}

type ArrowProps = { icon: typeof ChevronLeft; className: string; onClick: () => void };

/** For the mouse alone: fingers swipe, and the keyboard scrolls to what it reaches. */
const Arrow = ({ icon: Glyph, className, onClick }: ArrowProps) => (
  <button
    type="button"
    aria-hidden
    tabIndex={-1}
    onClick={onClick}
    className={`press absolute top-1/2 z-1 hidden size-9 -translate-y-1/2 place-items-center rounded-full border border-line bg-card text-ink-sub shadow-card hover:text-ink pointer-fine:grid ${className}`}
  >
    <Glyph className="size-5" />
  </button>
);
