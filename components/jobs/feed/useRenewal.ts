import { type RefObject, useEffect, useRef } from 'react';
import { useIntersection } from '@/components/ui/lists/useIntersection';
import type { JobFeed } from '@/services/jobs/JobFeed';

/** Old posts are asked for anew whenever the beginning of the list comes into sight, also by a return to its screen. */
export function useRenewal(
  feed: JobFeed,
  start: RefObject<Element | null>,
  scroller: RefObject<Element | null>,
) {
  const isAtStart = useRef(false);
  useIntersection(start, scroller, (isWithin) => {
    isAtStart.current = isWithin;
    if (isWithin) void feed.renew(() => isAtStart.current);
  });
  useEffect(() => {
    const renew = () => {
      const isSeen = !document.hidden && scroller.current!.clientHeight > 0;
      if (isSeen && isAtStart.current) void feed.renew(() => isAtStart.current);
    };
    document.addEventListener('visibilitychange', renew);
    return () => document.removeEventListener('visibilitychange', renew);
  }, [feed, scroller]);
}
