import { useEffect } from 'react';
import { useRouter } from '@/router';
import type { OverlayProps } from './useOverlay';

/** For an overlay beside the screens: no screen takes it along, yet it belongs to the page it was opened over. */
export function useCloseOnLeave({ open, onClose }: OverlayProps) {
  const router = useRouter();
  useEffect(() => {
    if (!open) return;
    // By its place in the history: "back" may lead to another visit of the same page.
    const { epoch, current } = router;
    return router.subscribe(() => {
      if (router.current.index !== current.index || router.epoch !== epoch) onClose();
    });
  }, [router, open, onClose]);
}
