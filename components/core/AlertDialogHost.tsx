import { useEffect } from 'react';
import { onDemand } from '@/components/ui/onDemand';
import type { AlertDialogProps } from './AlertDialog';
import { useAlert } from './AlertProvider';

const AlertDialog = onDemand<AlertDialogProps>(() => import('./AlertDialog'));
const QUIET_MOMENT = 5000;

/** Draws the one alert of the interface; the root layout mounts it once. */
export function AlertDialogHost() {
  const { alertState, closeAlert } = useAlert();
  // Fetched ahead of need: the alert that tells of a lost connection could not be fetched any more.
  useEffect(() => {
    const timer = setTimeout(() => AlertDialog.preload().catch(() => {}), QUIET_MOMENT);
    return () => clearTimeout(timer);
  }, []);
  return alertState.isOpen && <AlertDialog alert={alertState} close={closeAlert} />;
}
