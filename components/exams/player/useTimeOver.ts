import { useEffect, useEffectEvent } from 'react';

/** Ends what has run out of time, once. */
export function useTimeOver(isOver: boolean, end: () => void) {
  const endNow = useEffectEvent(end);
  useEffect(() => {
    if (isOver) endNow();
  }, [isOver]);
}
