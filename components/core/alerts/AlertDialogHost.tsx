import { onDemand, usePreload } from '@/components/ui/onDemand';
import type { AlertDialogProps } from './AlertDialog';
import { useAlert } from './AlertProvider';

const AlertDialog = onDemand<AlertDialogProps>(() => import('./AlertDialog'));

/** Draws the one alert of the interface; the root layout mounts it once. */
export function AlertDialogHost() {
  const { alertState, closeAlert } = useAlert();
  usePreload(AlertDialog); // an alert tells of the lost connection
  return alertState.isOpen && <AlertDialog alert={alertState} close={closeAlert} />;
}
