/*
 * Draws a full-width button for the foot of a window; a press calls the given onClose.
 */
import { Button } from '@/components/ui/Button';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';

export const CloseFoot = ({ onClose }: Pick<OverlayProps, 'onClose'>) => (
  <Button tone="plain" size="lg" className="w-full md:min-h-12" onClick={onClose}>
    {tx('Kapat')}
  </Button>
);
