import { useEffect, useState } from 'react';
import { useIsAlertOpen } from './alerts/AlertProvider';

/** Long enough for an announcement to arrive after the sign-in. */
const PAUSE = 1000;

/** Whether no alert has been open for a moment: then something else may ask for attention by itself. */
export function useQuietMoment() {
  const isAlertOpen = useIsAlertOpen();
  const [isQuiet, setIsQuiet] = useState(false);
  useEffect(() => {
    if (isAlertOpen) return;
    const timer = setTimeout(setIsQuiet, PAUSE, true);
    return () => {
      clearTimeout(timer);
      setIsQuiet(false);
    };
  }, [isAlertOpen]);
  return isQuiet;
}
