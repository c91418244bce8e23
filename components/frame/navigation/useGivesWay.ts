import { useEffect, useState } from 'react';
import { scrollWays } from '@/components/ui/lists/scrollWays';
import { useMedia } from '@/components/ui/lists/useMedia';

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
    const wayOf = scrollWays();
    const follow = ({ target }: Event) => {
      const way = target instanceof Element && target.closest('.screen') && wayOf(target);
      if (way) setAway(way === 'down');
    };
    addEventListener('scroll', follow, { capture: true, passive: true });
    return () => removeEventListener('scroll', follow, { capture: true });
  }, [isLow, current]);
  return isAway;
}
