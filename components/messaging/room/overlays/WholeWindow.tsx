/*
 * Lays a labelled dialog over the whole window, at the sheet layer, around whatever children it is
 * given. The dialog is controlled: a request to close only calls onClose, and the window goes once
 * the parent turns `open` false. Requests to open are ignored.
 */
import { Dialog } from '@base-ui/react/dialog';
import type { ReactNode } from 'react';
import { LAYERS, WHOLE_WINDOW } from '@/components/ui/overlays/layers';
import { type OverlayProps, useOverlay } from '@/components/ui/overlays/useOverlay';
import { WindowMark } from '@/components/ui/overlays/WindowMark';

type WholeWindowProps = OverlayProps & { label: string; className: string; children: ReactNode };

/** A page of its own over the room, up to every edge. */
export function WholeWindow({ open, onClose, label, className, children }: WholeWindowProps) {
  // Gets the same `open` and onClose as the dialog below, so both follow the parent's one state.
  useOverlay({ open, onClose });
  return (
    <Dialog.Root open={open} onOpenChange={(next) => !next && onClose()}>
      <Dialog.Portal>
        <Dialog.Popup
          aria-label={label}
          style={{ zIndex: LAYERS.sheet }}
          className={`${WHOLE_WINDOW} flex flex-col outline-none transition-[opacity,translate] duration-240 ease-settle starting:opacity-0 ${className}`}
        >
          <WindowMark name="foot-covered" />
          {children}
        </Dialog.Popup>
      </Dialog.Portal>
    </Dialog.Root>
  );
}
