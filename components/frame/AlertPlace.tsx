import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBackToClose } from '@/components/ui/overlays/useBackToClose';
import { useCloseOnLeave } from '@/components/ui/overlays/useCloseOnLeave';

/** Ties an alert to the page over which it was opened; a redirect takes it along. Draws nothing. */
export function AlertPlace() {
  const { isOpen, onClose } = useAlert().alertState;
  const alert = { open: isOpen, onClose };
  useCloseOnLeave(alert);
  useBackToClose(alert);
  return null;
}
