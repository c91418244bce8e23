import { useEffect, useEffectEvent, useState } from 'react';

/** Seconds. */
export const PATIENCE = 20;

/** The seconds that are left; calls `onEnd` when there are none. */
export function useCountdown(onEnd: () => void): number {
  const [seconds, setSeconds] = useState(PATIENCE);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    let left = PATIENCE;
    const timer = setInterval(() => {
      setSeconds(--left);
      if (left > 0) return;
      clearInterval(timer);
      end();
    }, 1000);
    return () => clearInterval(timer);
  }, []);
  return seconds;
}
