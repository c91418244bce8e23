import { useEffect, useEffectEvent, useRef } from 'react';
import type { Profile } from '@/services/account/accountDocument';
import { subscribeConnection } from '@/services/backend/connection';
import { utcDay } from '@/utils/dates/utcDay';
import { quietly } from '@/utils/quietly';

/**
 * Counts today as active: when the area opens, when the connection is back or the seafarer returns to the page, and at
 * the first press of a day in a page that was left open and in sight overnight.
 */
export function useDailyLogin(account: Profile | null, isReady: boolean) {
  const lastDay = useRef('');
  const start = useEffectEvent(() => {
    if (!account || document.visibilityState === 'hidden') return;
    lastDay.current = utcDay(Date.now());
    import('@/services/gamification/startDay')
      .then(({ startDay }) => startDay(account.uid, account))
      .catch(quietly);
  });
  const uid = account?.uid;
  useEffect(() => {
    if (!uid || !isReady) return;
    const startNow = () => start();
    const startOnNewDay = () => utcDay(Date.now()) !== lastDay.current && start();
    start();
    const unsubscribe = subscribeConnection((isConnected) => isConnected && start());
    document.addEventListener('visibilitychange', startNow);
    document.addEventListener('click', startOnNewDay, true);
    window.addEventListener('popstate', startOnNewDay);
    return () => {
      unsubscribe();
      document.removeEventListener('visibilitychange', startNow);
      document.removeEventListener('click', startOnNewDay, true);
      window.removeEventListener('popstate', startOnNewDay);
    };
  }, [uid, isReady]);
}
