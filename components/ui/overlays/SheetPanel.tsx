import { Drawer } from '@base-ui/react/drawer';
import type { ReactNode } from 'react';
import { Button } from '@/components/ui/Button';
import { CloseButton } from '@/components/ui/CloseButton';
import { SCROLLS_ALONG, SCROLLS_WHOLE } from './lowWindows';
import { SheetFrame } from './SheetFrame';
import type { GuardedProps } from './useTypedGuard';

export type SheetProps = GuardedProps & {
  title: ReactNode;
  /** Second line of the head. */
  detail?: ReactNode;
  /** Before the title: an `IconTile`. */
  mark?: ReactNode;
  /** Beside the title: "Temizle (2)". */
  action?: ReactNode;
  /** In place of the round x: "Vazgeç". */
  closeText?: string;
  /** Stays in reach while the content scrolls, on phones above the keyboard. */
  footer?: ReactNode;
  /** The content brings its own spacing and scrolling. */
  flush?: boolean;
  /** On wide screens, in px: 420 for a handful of choices, more than 560 for long forms and tables. */
  width?: number;
  /** Nearly as high as the window, whatever is in it. */
  tall?: boolean;
  /** In place of its usual height: "max-h-[85%]". */
  height?: string;
  /** Names the backdrop, which closes the sheet. */
  backdropLabel?: string;
  backdrop?: string;
  children: ReactNode;
};

export default function SheetPanel({
  title,
  detail,
  mark,
  action,
  closeText,
  footer,
  flush,
  width = 560,
  tall,
  height = `${tall ? 'h-[95%] md:h-[90vh]' : flush ? 'h-[88%] md:h-[640px]' : 'max-h-[90%]'} md:max-h-full`,
  insist,
  children,
  ...frame
}: SheetProps) {
  const swipe = insist && { 'data-base-ui-swipe-ignore': '' };
  return (
    <SheetFrame {...frame} width={width} insist={insist} className={height}>
      <div className={SCROLLS_WHOLE}>
        <i
          aria-hidden
          className="mx-auto mt-2.5 h-[5px] w-10 shrink-0 rounded-full bg-line-strong md:hidden"
        />
        <header
          className={`flex shrink-0 gap-2 px-5 pt-3 md:px-6 md:pt-5 ${detail ? 'items-start' : 'items-center'} ${flush ? 'pb-1' : 'pb-4'}`}
        >
          {mark}
          <div className={`min-w-0 flex-1 ${detail ? 'pt-1.5' : ''}`}>
            <Drawer.Title className="text-h3">{title}</Drawer.Title>
            {detail && (
              <Drawer.Description className="mt-1 text-ink-sub text-sm">{detail}</Drawer.Description>
            )}
          </div>
          {action}
          <Drawer.Close render={closeText ? <Button tone="quiet">{closeText}</Button> : <CloseButton />} />
        </header>
        <Drawer.Content
          className={`flex flex-col [--inset:20px] md:[--inset:24px] ${flush ? 'min-h-0 flex-1 footless:h-full' : `${SCROLLS_ALONG} px-inset pb-6`}`}
          {...swipe}
        >
          {children}
        </Drawer.Content>
        {footer && (
          <footer
            className="shrink-0 border-t border-line p-5 pb-[max(20px,env(safe-area-inset-bottom))] md:px-6"
            {...swipe}
          >
            {footer}
          </footer>
        )}
      </div>
    </SheetFrame>
  );
}
