import { onDemand } from '@/components/ui/onDemand';
import type { ConfirmDialogProps } from './ConfirmDialogPanel';
import { useOverlay } from './useOverlay';

const ConfirmDialogPanel = onDemand<ConfirmDialogProps>(() => import('./ConfirmDialogPanel'));

/**
 * Asks before something is done and stays open while it happens. For a plain question or notice, await
 * `showAlert` of `useAlert` instead.
 */
export const ConfirmDialog = (props: ConfirmDialogProps) =>
  useOverlay(props) && <ConfirmDialogPanel {...props} />;
