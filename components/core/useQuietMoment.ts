import { useEffect, useState } from 'react';
import { useIsBroadcastAwaited } from '@/services/broadcasts/awaitedBroadcast';
import { useIsAlertOpen } from './alerts/AlertProvider';
import { useAuthUser } from './useAuth';

const PAUSE = 1000;

/**
 * Whether no alert has been open for a moment, and no announcement is on its way: then something else may ask for
 * attention by itself. Whoever signs in begins a new moment.
 */
export function useQuietMoment() {
  const reader = useAuthUser()?.uid ?? null;
  const isAlertOpen = useIsAlertOpen();
  const isBroadcastAwaited = useIsBroadcastAwaited();
  const isTaken = isAlertOpen || isBroadcastAwaited;
  const [quietFor, setQuietFor] = useState<string | null>();
  useEffect(() => {
    if (isTaken) return;
    const timer = setTimeout(setQuietFor, PAUSE, reader);
    return () => {
      clearTimeout(timer);
      setQuietFor(undefined);
    };
  }, [isTaken, reader]);
  return quietFor === reader;
}
