import { useEffectEvent, useLayoutEffect } from 'react';
import { useRouter } from '@/router';

/** While it is open, the browser's "back" closes it and leaves the screen only with the next press. */
export function useBackToClose({ open, onClose }: { open: boolean; onClose: () => void }) {
  const router = useRouter();
  const close = useEffectEvent(onClose);
  useLayoutEffect(() => (open ? router.cover(() => close()) : undefined), [router, open]);
}
