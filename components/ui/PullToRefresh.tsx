import { type ReactNode, type RefObject, type TouchEvent, useRef } from 'react';
import { tx } from '@/i18n/tx';
import { Spinner } from './Spinner';

type PullToRefreshProps = {
  scroller: RefObject<HTMLDivElement | null>;
  refreshing: boolean;
  onRefresh: () => void;
  className?: string;
  children: ReactNode;
};

/** So far does the finger have to go, and the spinner with it. */
const PULL = 140;
const REST = 96;

/** An area that scrolls by itself and loads anew when a finger pulls it down from its top. */
export function PullToRefresh({
  scroller,
  refreshing,
  onRefresh,
  className = '',
  children,
}: PullToRefreshProps) {
  const spinner = useRef<HTMLDivElement>(null);
  const start = useRef<number>(undefined);
  const pull = useRef(0);

  const follow = (distance: number) => {
    pull.current = distance;
    spinner.current!.style.translate = `0 ${Math.min(distance / PULL, 1) * REST}px`;
    spinner.current!.toggleAttribute('data-pulled', distance > 0);
  };
  const begin = (event: TouchEvent) => {
    start.current = scroller.current!.scrollTop <= 0 ? event.touches[0]!.clientY : undefined;
  };
  const move = (event: TouchEvent) => {
    if (start.current === undefined) return;
    if (scroller.current!.scrollTop > 0) start.current = undefined;
    follow(start.current === undefined ? 0 : Math.max(0, event.touches[0]!.clientY - start.current));
  };
  const end = () => {
    if (start.current !== undefined && pull.current >= PULL) onRefresh();
    start.current = undefined;
    follow(0);
  };

  return (
    <div className={`relative min-h-0 overflow-hidden ${className}`}>
      <div
        ref={spinner}
        // Out of sight it has to stand still: each of its turns would draw the list anew.
        className={`pointer-events-none absolute inset-x-0 -top-20 z-10 grid place-items-center transition-[translate,visibility] duration-180 ${refreshing ? 'translate-y-24!' : 'not-data-pulled:invisible not-data-pulled:**:[animation-play-state:paused]'}`}
      >
        <span className="grid size-10 place-items-center rounded-full bg-card text-blue-600 shadow-float dark:text-blue-400">
          <Spinner label={refreshing ? tx('Yükleniyor...') : undefined} />
        </span>
      </div>
      <div
        ref={scroller}
        data-list
        onTouchStart={begin}
        onTouchMove={move}
        onTouchEnd={end}
        onTouchCancel={end}
        // Without an opaque ground of its own a list is moved as a picture only when that is asked for.
        className="h-full scroll-pb-(--foot) overflow-y-auto overscroll-y-contain scroll-gutter will-change-scroll"
      >
        {children}
      </div>
    </div>
  );
}
