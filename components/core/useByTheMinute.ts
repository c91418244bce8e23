import { useEffectEvent, useState } from 'react';
import { useFocusEffect } from '@/router';

const LOOK = 60_000;

/** What `tell` answers, also on a screen that is left open: it is asked by the minute, and a new answer is drawn. */
export function useByTheMinute(tell: () => string): string {
  const [, setTold] = useState(tell);
  const look = useEffectEvent(() => setTold(tell()));
  useFocusEffect(() => {
    const lookAgain = () => look();
    lookAgain();
    const timer = setInterval(lookAgain, LOOK);
    document.addEventListener('visibilitychange', lookAgain); // timers rest while a device sleeps
    return () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', lookAgain);
    };
  }, []);
  return tell();
}
