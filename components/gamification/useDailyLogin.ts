import { useEffect, useEffectEvent } from 'react';
import type { Profile } from '@/services/account/accountDocument';
import { subscribeConnection } from '@/services/backend/connection';

/**
 * Counts today as active: when the area opens, and again when the connection is back or the seafarer returns to a page
 * that was left open overnight.
 */
export function useDailyLogin(account: Profile | null, isReady: boolean) {
  const start = useEffectEvent(() => {
    if (!account || document.visibilityState === 'hidden') return;
    import('@/services/gamification/startDay')
      .then(({ startDay }) => startDay(account.uid, account))
      .catch(() => {});
  });
  const uid = account?.uid;
  useEffect(() => {
    if (!uid || !isReady) return;
    start();
    const unsubscribe = subscribeConnection((isConnected) => isConnected && start());
    document.addEventListener('visibilitychange', start);
    return () => {
      unsubscribe();
      document.removeEventListener('visibilitychange', start);
    };
  }, [uid, isReady]);
}
