import { useState } from 'react';
import { useFocusEffect } from '@/router';
import { turkishDay } from '@/utils/dates/turkishDay';

const LOOK = 60_000;

/** Today, also on a screen that is left open over midnight. */
export function useTurkishDay(): string {
  const [day, setDay] = useState(() => turkishDay(Date.now()));
  useFocusEffect(() => {
    const look = () => setDay(turkishDay(Date.now()));
    look();
    const timer = setInterval(look, LOOK);
    document.addEventListener('visibilitychange', look); // timers rest while a device sleeps
    return () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', look);
    };
  }, []);
  return day;
}
