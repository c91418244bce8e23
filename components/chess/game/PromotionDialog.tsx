/*
 * Loads the promotion panel on demand, and renders it only while useOverlay says so; closing the
 * overlay cancels the move.
 */
import { onDemand } from '@/components/ui/onDemand';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import type { PromotionDialogProps } from './PromotionPanel';

const PromotionPanel = onDemand<PromotionDialogProps>(() => import('./PromotionPanel'));

export const PromotionDialog = (props: PromotionDialogProps) =>
  useOverlay({ open: props.visible, onClose: props.onCancel }) && <PromotionPanel {...props} />;
