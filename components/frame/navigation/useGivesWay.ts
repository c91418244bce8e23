import { useEffect, useState } from 'react';
import { useMedia } from '@/components/ui/lists/useMedia';

const STEP = 4;

/**
 * In a low window, as at 400 % zoom, the floating bar takes a third of what can be read: it goes while somebody reads on,
 * and is back with the first step upwards.
 */
export function useGivesWay(current: string) {
  const isLow = useMedia('(height < 30rem)');
  const [isAway, setAway] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another screen begins with it
  useEffect(() => {
    setAway(false);
    if (!isLow) return;
    const places = new WeakMap<EventTarget, number>();
    const follow = ({ target }: Event) => {
      if (!(target instanceof Element) || !target.closest('.screen')) return;
      const before = places.get(target);
      // The first place is often the page's own: a chat begins at its newest message.
      const way = target.scrollTop - (before ?? target.scrollTop);
      if (before !== undefined && Math.abs(way) < STEP) return;
      places.set(target, target.scrollTop);
      setAway(way > 0);
    };
    addEventListener('scroll', follow, { capture: true, passive: true });
    return () => removeEventListener('scroll', follow, { capture: true });
  }, [isLow, current]);
  return isAway;
}
