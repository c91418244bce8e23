import './coversFoot.css';
import { Drawer } from '@base-ui/react/drawer';
import type { ReactNode } from 'react';
import { Button } from '@/components/ui/Button';
import { CloseButton } from '@/components/ui/CloseButton';
import { LAYERS, WHOLE_WINDOW } from './layers';
import type { OverlayProps } from './useOverlay';

export type SheetProps = OverlayProps & {
  title: ReactNode;
  /** Beside the title: "Temizle (2)". */
  action?: ReactNode;
  /** In place of the round x: "Vazgeç". */
  closeText?: string;
  /** Stays in reach while the content scrolls. */
  footer?: ReactNode;
  /** The content brings its own spacing and scrolling. */
  flush?: boolean;
  /** A small card on wide screens, for a handful of choices. */
  narrow?: boolean;
  /** Names the backdrop, which closes the sheet. */
  backdropLabel?: string;
  children: ReactNode;
};

const BACKDROP =
  'bg-black/55 opacity-[calc(1-var(--drawer-swipe-progress,0))] transition-opacity duration-320 starting:opacity-0 data-ending-style:opacity-0 data-ending-style:duration-240 data-swiping:duration-0';
const MOTION =
  'transform-[translateY(var(--drawer-swipe-movement-y,0px))] transition-[translate,transform,opacity,scale] duration-320 ease-settle data-ending-style:duration-240 data-swiping:duration-0 max-md:starting:translate-y-full max-md:data-ending-style:translate-y-full md:starting:scale-96 md:starting:opacity-0 md:data-ending-style:scale-96 md:data-ending-style:opacity-0';

export default function SheetPanel({
  open,
  onClose,
  title,
  action,
  closeText,
  footer,
  flush,
  narrow,
  backdropLabel,
  children,
}: SheetProps) {
  return (
    <Drawer.Root open={open} onOpenChange={(next) => !next && onClose()}>
      <Drawer.VirtualKeyboardProvider>
        <Drawer.Portal>
          <Drawer.Backdrop
            aria-label={backdropLabel}
            className={`${WHOLE_WINDOW} ${BACKDROP}`}
            // Also while it fades: the second press on a button that closes the sheet must not reach the page.
            style={{ zIndex: LAYERS.sheet, pointerEvents: 'auto' }}
          />
          <Drawer.Viewport
            className={`${WHOLE_WINDOW} flex items-end justify-center md:items-center md:p-8`}
            style={{ zIndex: LAYERS.sheet }}
          >
            <Drawer.Popup
              data-covers-foot
              className={`flex w-full max-w-[560px] flex-col overflow-hidden rounded-t-[28px] bg-card text-ink shadow-panel outline-none md:max-h-full md:rounded-[28px] ${narrow ? 'md:max-w-[420px]' : ''} ${flush ? 'h-[88%] md:h-[640px]' : 'max-h-[88%]'} ${MOTION}`}
            >
              <i
                aria-hidden
                className="mx-auto mt-2.5 h-[5px] w-10 shrink-0 rounded-full bg-line-strong md:hidden"
              />
              <header
                className={`flex shrink-0 items-center gap-2 px-5 pt-3 md:px-6 md:pt-5 ${flush ? 'pb-1' : 'pb-4'}`}
              >
                <Drawer.Title className="min-w-0 flex-1 text-h3">{title}</Drawer.Title>
                {action}
                <Drawer.Close
                  render={closeText ? <Button tone="quiet">{closeText}</Button> : <CloseButton />}
                />
              </header>
              <Drawer.Content
                className={`flex min-h-0 flex-1 flex-col overscroll-contain ${flush ? '' : 'overflow-y-auto px-5 pb-6 md:px-6'}`}
              >
                {children}
              </Drawer.Content>
              {footer && (
                <footer className="shrink-0 border-t border-line p-5 pb-[max(20px,env(safe-area-inset-bottom))] md:px-6">
                  {footer}
                </footer>
              )}
            </Drawer.Popup>
          </Drawer.Viewport>
        </Drawer.Portal>
      </Drawer.VirtualKeyboardProvider>
    </Drawer.Root>
  );
}
