import type { ReactNode } from 'react';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import { useOverlay } from '@/components/ui/overlays/useOverlay';

type StandingDialogProps = { open: boolean; className: string; children: ReactNode };

const stay = () => {};

/** Has no x: neither Escape nor "back" closes it, only an answer or the end of the work. */
export function StandingDialog({ open, className, children }: StandingDialogProps) {
  const isDrawn = useOverlay({ open, onClose: stay });
  if (!isDrawn) return null;
  return (
    <DialogFrame open={open} onClose={stay} insist className={`rounded-3xl text-center ${className}`}>
      {children}
    </DialogFrame>
  );
}
