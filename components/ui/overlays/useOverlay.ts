import { useEffect, useRef, useState } from 'react';
import { useFocusEffect } from '@/router';
import { useBackToClose } from './useBackToClose';

export type OverlayProps = { open: boolean; onClose: () => void };

/**
 * Closes the overlay by the browser's "back", and when its screen is left: a hidden screen's dialog would keep the
 * next one from screen readers. One that insists does both in its own way (`useTypedGuard`). Returns whether to draw it, which is from the first opening on, so that it can also move out.
 */
export function useOverlay({ open, onClose, insist }: OverlayProps & { insist?: boolean }): boolean {
  const [everOpen, setEverOpen] = useState(open);
  if (open && !everOpen) setEverOpen(true);
  useBackToClose({ open: open && !insist, onClose });

  const latest = useRef({ open: false, onClose, mounted: false });
  useEffect(() => {
    latest.current = { open: open && !insist, onClose, mounted: true };
    // Runs before the cleanup below, which must not report a closing when the overlay itself goes.
    return () => {
      latest.current.mounted = false;
    };
  });
  useFocusEffect(
    () => () => {
      const { open, onClose, mounted } = latest.current;
      if (open && mounted) onClose();
    },
    [],
  );
  return everOpen;
}
