import { useCallback, useState } from 'react';
import { useIsAlertOpen } from '@/components/core/alerts/AlertProvider';
import { isAsking } from '@/components/core/isFreeMoment';
import { useFocusEffect } from '@/router';
import { useOnboarding } from './useOnboarding';

const PAUSE = 600;

/**
 * Whether a tour's tooltip is to be shown now: on a device that has not seen it, a moment after its screen was
 * opened, the tour before it was skipped or an alert was answered. A screen that is left takes its tooltip along.
 */
export function usePageTour(id: string, after?: string, isHeld = false) {
  const { hasSeenTour, markTourSeen, toursLoaded } = useOnboarding();
  const isAlertOpen = useIsAlertOpen();
  const isDue = toursLoaded && !isHeld && !isAlertOpen && !hasSeenTour(id) && (!after || hasSeenTour(after));
  const [shown, setShown] = useState<string>();
  useFocusEffect(() => {
    if (!isDue) return;
    const timer = setInterval(() => {
      if (!isAsking()) setShown(id); // a window that was opened meanwhile comes first
    }, PAUSE);
    return () => {
      clearInterval(timer);
      setShown(undefined);
    };
  }, [isDue, id]);
  const skipTour = useCallback(() => markTourSeen(id), [markTourSeen, id]);
  return { showTour: isDue && shown === id, skipTour };
}
