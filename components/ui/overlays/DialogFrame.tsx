import { Dialog } from '@base-ui/react/dialog';
import { type ReactNode, type RefObject, useRef } from 'react';
import { LAYERS, WHOLE_WINDOW } from './layers';
import { useReturnFocus } from './returnFocus';
import type { OverlayProps } from './useOverlay';
import { useWithScreen } from './useWithScreen';
import { WindowMark } from './WindowMark';

type DialogFrameProps = OverlayProps & {
  /** The backdrop does not close it: only an answer does. */
  insist?: boolean;
  backdrop?: string;
  /** Gets the focus in the end, where the element that had it before may lie beneath another window. */
  finalFocus?: RefObject<HTMLElement | null>;
  className: string;
  children: ReactNode;
};

const FADE = 'transition-opacity duration-240 starting:opacity-0 data-ending-style:opacity-0';

/** Backdrop, place and motion of every dialog that stands in the middle. */
export function DialogFrame({
  open,
  onClose,
  insist,
  backdrop = 'bg-black/55',
  finalFocus,
  className,
  children,
}: DialogFrameProps) {
  const { isShown, keepMounted } = useWithScreen(open);
  const popup = useRef<HTMLDivElement>(null);
  const returnFocus = useReturnFocus(isShown, popup);
  return (
    <Dialog.Root open={isShown} onOpenChange={(next) => !next && onClose()} disablePointerDismissal={insist}>
      <Dialog.Portal keepMounted={keepMounted}>
        {/* Over a sheet too: what lies beneath does not answer. */}
        <Dialog.Backdrop
          forceRender
          className={`${WHOLE_WINDOW} ${backdrop} ${FADE}`}
          style={{ zIndex: LAYERS.sheet }}
        />
        <Dialog.Viewport
          className={`${WHOLE_WINDOW} grid place-items-center-safe overflow-y-auto p-4 md:p-8`}
          style={{ zIndex: LAYERS.sheet }}
        >
          <Dialog.Popup
            ref={popup}
            finalFocus={finalFocus ?? returnFocus}
            className={`w-full bg-card text-ink shadow-panel outline-none transition-[opacity,scale] duration-240 ease-settle starting:scale-96 starting:opacity-0 data-ending-style:scale-96 data-ending-style:opacity-0 ${className}`}
          >
            <WindowMark name="foot-covered" />
            {children}
          </Dialog.Popup>
        </Dialog.Viewport>
      </Dialog.Portal>
    </Dialog.Root>
  );
}
