/*
 * Counts down to zero while `isRunning`, then calls `onEnd`; a pause keeps what is left.
 */
import { useEffect, useEffectEvent, useState } from 'react';

/** Seconds that are left; `onEnd` is called with the last one. */
export function useCountdown(seconds: number, isRunning: boolean, onEnd: () => void) {
  const [left, setLeft] = useState(seconds);
  const end = useEffectEvent(onEnd);
  // The effects depend on this flag and not on `left`, so one interval lasts through its ticks.
  const isOver = left === 0;
  useEffect(() => {
    if (!isRunning || isOver) return;
    const timer = setInterval(() => setLeft((before) => Math.max(0, before - 1)), 1000);
    return () => clearInterval(timer);
  }, [isRunning, isOver]);
  useEffect(() => {
    if (isOver) end();
  }, [isOver]);
  return left;
}
