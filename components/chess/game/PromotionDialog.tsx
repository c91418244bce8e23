import { onDemand } from '@/components/ui/onDemand';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import type { Colour } from '@/utils/chess/chessRules';
import type { PromotionPiece } from '@/utils/chess/pressSquare';

export type PromotionDialogProps = {
  visible: boolean;
  color: Colour;
  onSelect: (piece: PromotionPiece) => void;
  onCancel: () => void;
};

export const PromotionPanel = onDemand<PromotionDialogProps>(() => import('./PromotionPanel'));

export const PromotionDialog = (props: PromotionDialogProps) =>
  useOverlay({ open: props.visible, onClose: props.onCancel }) && <PromotionPanel {...props} />;
