import { useEffect } from 'react';
import { useRouter } from '@/router';
import type { OverlayProps } from './useOverlay';

/** For an overlay beside the screens: no screen takes it along, yet it belongs to the page it was opened over. */
export function useCloseOnLeave({ open, onClose }: OverlayProps) {
  const router = useRouter();
  useEffect(() => {
    if (!open) return;
    const { epoch, current } = router;
    return router.subscribe(() => {
      const isSamePage = router.current.match.address === current.match.address;
      if (!isSamePage || router.epoch !== epoch) onClose();
    });
  }, [router, open, onClose]);
}
