import { Drawer } from '@base-ui/react/drawer';
import type { CSSProperties, ReactNode } from 'react';
import { LAYERS, WHOLE_WINDOW } from './layers';
import { useReturnFocus } from './returnFocus';
import { type GuardedProps, useTypedGuard } from './useTypedGuard';
import { useWithScreen } from './useWithScreen';
import { WindowMark } from './WindowMark';

type SheetFrameProps = GuardedProps & {
  /** In px, on wide screens. */
  width: number;
  /** Names it where no `Drawer.Title` does. */
  label?: string;
  /** Names the backdrop, which closes the sheet. */
  backdropLabel?: string;
  backdrop?: string;
  className: string;
  children: ReactNode;
};

const BACKDROP =
  'opacity-[calc(1-var(--drawer-swipe-progress,0))] transition-opacity duration-320 starting:opacity-0 data-ending-style:opacity-0 data-ending-style:duration-240 data-swiping:duration-0';
const MOTION =
  'transform-[translateY(var(--drawer-swipe-movement-y,0px))] transition-[translate,transform,opacity,scale] duration-320 ease-settle data-ending-style:duration-240 data-swiping:duration-0 max-md:starting:translate-y-full max-md:data-ending-style:translate-y-full md:starting:scale-96 md:starting:opacity-0 md:data-ending-style:scale-96 md:data-ending-style:opacity-0';

/** To write in. A sheet is not opened for a form that marks itself as one of several matters. */
const FIRST_FIELD =
  'form:not([data-aside]) :is(input:not([role=switch]), select, textarea, [role=combobox]):enabled';

/** Backdrop, place and motion of everything that rises from the bottom edge on phones. */
export function SheetFrame({
  open,
  onClose,
  width,
  insist,
  held,
  label,
  backdropLabel,
  backdrop = 'bg-black/55',
  className,
  children,
}: SheetFrameProps) {
  const { isShown, keepMounted } = useWithScreen(open);
  const guard = useTypedGuard({ open, onClose, insist, held });
  const popup = guard.frame.ref;
  const finalFocus = useReturnFocus(isShown, popup);
  // A finger gets the whole sheet to read first: the keyboard would cover half of it.
  const firstFocus = () =>
    (matchMedia('(pointer: fine)').matches && popup.current?.querySelector<HTMLElement>(FIRST_FIELD)) ||
    popup.current;
  return (
    <Drawer.Root
      open={isShown}
      onOpenChange={(next) => !next && guard.close()}
      disablePointerDismissal={insist}
    >
      <Drawer.VirtualKeyboardProvider>
        <Drawer.Portal keepMounted={keepMounted}>
          {/* Over a dialog too: what lies beneath does not answer. */}
          <Drawer.Backdrop
            forceRender
            aria-label={backdropLabel}
            className={`${WHOLE_WINDOW} ${backdrop} ${BACKDROP}`}
            // Also while it fades: the second press on a button that closes the sheet must not reach the page.
            style={{ zIndex: LAYERS.sheet, pointerEvents: 'auto' }}
          />
          <Drawer.Viewport
            className={`${WHOLE_WINDOW} flex items-end justify-center pb-(--drawer-keyboard-inset,0px) md:items-center md:p-8 md:pb-[calc(32px+var(--drawer-keyboard-inset,0px))]`}
            style={{ zIndex: LAYERS.sheet }}
          >
            <Drawer.Popup
              initialFocus={firstFocus}
              finalFocus={finalFocus}
              aria-label={label}
              {...guard.frame}
              className={`flex w-full max-w-[560px] flex-col overflow-hidden rounded-t-[28px] bg-card text-ink shadow-panel outline-none [--ground:var(--card)] md:max-w-(--sheet-width) md:rounded-[28px] ${className} ${MOTION}`}
              style={{ '--sheet-width': `${width}px` } as CSSProperties}
            >
              <WindowMark name="foot-covered" />
              {children}
              {guard.question}
            </Drawer.Popup>
          </Drawer.Viewport>
        </Drawer.Portal>
      </Drawer.VirtualKeyboardProvider>
    </Drawer.Root>
  );
}
