import { ArrowUp } from 'lucide-react';
import { type CSSProperties, type RefObject, useEffect, useState } from 'react';
import { useAuthUser } from '@/components/core/useAuth';
import { scrollWays } from '@/components/ui/lists/scrollWays';
import { useIntersection } from '@/components/ui/lists/useIntersection';
import { prefersCalm } from '@/components/ui/motion/calm';
import { springTransition } from '@/components/ui/motion/spring';
import { tx } from '@/i18n/tx';

type ScrollToTopProps = {
  scroller: RefObject<HTMLElement | null>;
  /** An element that has left the view once the button is of use. */
  start: RefObject<HTMLElement | null>;
};

const MOTION = `opacity 220ms, ${springTransition('scale', { damping: 14, stiffness: 200 })}`;

/** Whether the last way went up. */
function useGoesUp(scroller: RefObject<HTMLElement | null>) {
  const [goesUp, setGoesUp] = useState(false);
  useEffect(() => {
    const list = scroller.current!;
    const wayOf = scrollWays();
    wayOf(list); // from here on
    const follow = () => {
      const way = wayOf(list);
      if (way) setGoesUp(way === 'up');
    };
    list.addEventListener('scroll', follow, { passive: true });
    return () => list.removeEventListener('scroll', follow);
  }, [scroller]);
  return goesUp;
}

/** The way back to the start of a long list, for who turns round: it would lie over the cards' buttons. */
export function ScrollToTop({ scroller, start }: ScrollToTopProps) {
  const [isPastStart, setPastStart] = useState(false);
  useIntersection(start, scroller, (isAtStart) => setPastStart(!isAtStart));
  const isShown = [isPastStart, useGoesUp(scroller)].every(Boolean);
  // Signed-in people have the suggestion button in that corner.
  const rise = useAuthUser() ? 64 : 0;
  const style: CSSProperties = {
    transition: MOTION,
    bottom: `calc(${90 + rise}px + env(safe-area-inset-bottom))`,
  };
  return (
    <button
      type="button"
      aria-label={tx('Başa dön')}
      inert={!isShown}
      onClick={() => scroller.current!.scrollTo({ top: 0, behavior: prefersCalm() ? 'auto' : 'smooth' })}
      // At 400 % zoom it would stand amidst what is read.
      className={`absolute right-5 z-10 grid footless:max-sm:hidden size-11.5 place-items-center rounded-full border border-line bg-card text-blue-600 shadow-float hover:bg-surface-hover dark:text-blue-400 ${isShown ? '' : 'scale-60 opacity-0'}`}
      style={style}
    >
      <ArrowUp aria-hidden className="size-5" />
    </button>
  );
}
