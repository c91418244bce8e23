import { Drawer } from '@base-ui/react/drawer';
import type { ReactNode } from 'react';
import { CloseButton } from '@/components/ui/CloseButton';
import { SCROLLS_ALONG, SCROLLS_WHOLE } from './lowWindows';
import { SheetFrame } from './SheetFrame';
import type { OverlayProps } from './useOverlay';

export type PageSheetProps = OverlayProps & {
  /** Names the sheet for screen readers; the head shows it in its own way. */
  label: string;
  head: ReactNode;
  /** A dark ground for the head: "bg-linear-to-br from-blue-700 to-violet-700". */
  band?: string;
  /** On wide screens, in px. */
  width?: number;
  /** Without the round x: its own buttons close it. */
  noClose?: boolean;
  footer?: ReactNode;
  children: ReactNode;
};

export default function PageSheetPanel({
  head,
  band,
  width = 640,
  noClose,
  footer,
  children,
  ...frame
}: PageSheetProps) {
  return (
    <SheetFrame {...frame} insist width={width} className="h-[calc(100%-24px)] md:h-auto md:max-h-full">
      <div data-base-ui-swipe-ignore className={SCROLLS_WHOLE}>
        <header
          className={`relative isolate shrink-0 overflow-hidden p-5 md:px-7 md:py-6 ${band ? `text-white ${band}` : ''}`}
        >
          {head}
          {!noClose && (
            <Drawer.Close
              render={
                <CloseButton
                  className={`absolute! top-4 right-4 ${band ? 'bg-white/18 text-white hover:bg-white/28 hover:text-white' : ''}`}
                />
              }
            />
          )}
        </header>
        <Drawer.Content
          className={`${SCROLLS_ALONG} px-inset pb-6 [--inset:20px] md:[--inset:28px] ${band ? 'pt-6' : ''}`}
        >
          {children}
        </Drawer.Content>
        {footer && (
          <footer className="shrink-0 border-line border-t px-5 py-4 pb-[max(16px,env(safe-area-inset-bottom))] md:px-7">
            {footer}
          </footer>
        )}
      </div>
    </SheetFrame>
  );
}
