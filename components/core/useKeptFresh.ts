import { useEffect, useEffectEvent, useRef } from 'react';
import { useFocusEffect } from '@/router';

const isNothing = (answer: unknown) => !answer || (Array.isArray(answer) && answer.length === 0);

/**
 * Has `ask` called when the screen is shown again, by its address or by its window, and `answer` is older than
 * `lifetime`: screens live on behind the others. An empty answer is asked for anew each time.
 */
export function useKeptFresh(answer: unknown, ask: () => void, lifetime: number) {
  const since = useRef(Number.NEGATIVE_INFINITY);
  const isAway = useRef(false);
  useEffect(() => {
    // Nobody knows how old it is when it came behind another screen: it is drawn only now.
    since.current = isNothing(answer) || isAway.current ? Number.NEGATIVE_INFINITY : Date.now();
  }, [answer]);

  const look = useEffectEvent(() => {
    if (document.hidden || Date.now() - since.current < lifetime) return;
    since.current = Date.now();
    ask();
  });
  useFocusEffect(() => {
    if (isAway.current) look(); // what shows first is being asked for already
    isAway.current = false;
    const lookAgain = () => look();
    document.addEventListener('visibilitychange', lookAgain);
    return () => {
      isAway.current = true;
      document.removeEventListener('visibilitychange', lookAgain);
    };
  }, []);
}
