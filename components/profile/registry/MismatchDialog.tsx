/*
 * Draws the common frame of the registry questions: anchor, title, text, and whatever fields or
 * buttons the caller passes as children. It decides nothing itself; the callers' buttons do.
 */
import { Dialog } from '@base-ui/react/dialog';
import { Anchor } from 'lucide-react';
import type { ReactNode } from 'react';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import { type OverlayProps, useOverlay } from '@/components/ui/overlays/useOverlay';

type MismatchDialogProps = OverlayProps & {
  /** Colours of the anchor and its ground. */
  badge: string;
  /**
   * Title and text go into the Dialog parts, which give the dialog its accessible name and
   * description.
   */
  title: string;
  text: string;
  children: ReactNode;
};

/** Where account and state registry disagree. Dark in both schemes. */
export function MismatchDialog({ badge, title, text, children, ...overlay }: MismatchDialogProps) {
  const isDrawn = useOverlay(overlay);
  // Children are mounted only below this point, so state kept in them, such as typed names, is
  // lost once the dialog is gone.
  if (!isDrawn) return null;
  return (
    <DialogFrame
      {...overlay}
      insist
      backdrop="bg-black/70"
      className="dark max-h-full max-w-[400px] overflow-y-auto rounded-3xl p-6 text-center"
    >
      <span className={`mx-auto grid size-16 place-items-center rounded-full ${badge}`}>
        <Anchor aria-hidden className="size-8" />
      </span>
      <Dialog.Title className="mt-4 text-h3">{title}</Dialog.Title>
      <Dialog.Description className="mt-2 text-balance text-ink-sub text-sm">{text}</Dialog.Description>
      {children}
    </DialogFrame>
  );
}
