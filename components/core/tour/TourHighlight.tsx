import { type CSSProperties, type ReactNode, useEffect, useRef } from 'react';
import { prefersCalm } from '@/components/ui/motion/calm';
import { pulse } from '@/components/ui/motion/pulse';
import { useTourHighlight } from './useTour';

type TourHighlightProps = {
  /** The target's id. */
  id: string;
  /** Of the corners, in pixels. */
  radius?: number;
  style?: CSSProperties;
  children: ReactNode;
};

const SCROLL_DELAY = 420; // the screen has just been opened and is still taking its place

/** Brings it into the middle of what the tour's card leaves free. Answers what takes the room for that away again. */
function showAboveCard(row: HTMLElement) {
  const card = document.querySelector('[data-tour]');
  let scroller = row.parentElement;
  while (scroller && !/auto|scroll/.test(getComputedStyle(scroller).overflowY))
    scroller = scroller.parentElement;
  if (!scroller) return;
  const { top, height } = row.getBoundingClientRect();
  const free = card?.getBoundingClientRect().top ?? innerHeight;
  const behavior = prefersCalm() ? 'auto' : 'smooth';
  const way = top + height / 2 - free / 2;
  // Near the page's end there is nothing left to scroll.
  const { style, scrollTop, scrollHeight, clientHeight } = scroller;
  const missing = scrollTop + way - (scrollHeight - clientHeight);
  if (missing > 0) style.paddingBottom = `calc(${getComputedStyle(scroller).paddingBottom} + ${missing}px)`;
  scroller.scrollBy?.({ top: way, behavior });
  return () => style.removeProperty('padding-bottom');
}

/** Pulses around a control and brings it into view while the tour points at it. */
export function TourHighlight({ id, radius = 16, style, children }: TourHighlightProps) {
  const isHighlighted = useTourHighlight(id);
  const wrapper = useRef<HTMLDivElement>(null);
  const glow = useRef<HTMLElement>(null);
  useEffect(() => {
    if (!isHighlighted) return;
    const rest = pulse(
      glow.current,
      { opacity: [0, 1] },
      { duration: 850, iterations: Infinity, direction: 'alternate', easing: 'ease-in-out' },
    );
    let takeBack: (() => void) | undefined;
    const timer = setTimeout(() => {
      if (wrapper.current) takeBack = showAboveCard(wrapper.current);
    }, SCROLL_DELAY);
    return () => {
      clearTimeout(timer);
      takeBack?.();
      rest();
    };
  }, [isHighlighted]);
  return (
    <div
      ref={wrapper}
      className="relative isolate border-2 border-transparent"
      style={{ borderRadius: radius, ...style }}
    >
      <i
        ref={glow}
        aria-hidden
        className={`pointer-events-none absolute -inset-0.5 -z-10 rounded-[inherit] border-2 border-orange-500 bg-orange-500/14 opacity-0 ${isHighlighted ? 'motion-reduce:opacity-100' : ''}`}
      />
      {children}
    </div>
  );
}
