import { useEffectEvent, useLayoutEffect } from 'react';
import { useRouter } from '@/router';
import type { OverlayProps } from './useOverlay';

/** While it is open, the browser's "back" closes it and leaves the screen only with the next press. */
export function useBackToClose({ open, onClose }: OverlayProps) {
  const router = useRouter();
  const close = useEffectEvent(onClose);
  useLayoutEffect(() => (open ? router.cover(() => close()) : undefined), [router, open]);
}
