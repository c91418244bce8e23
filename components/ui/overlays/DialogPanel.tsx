import { Dialog } from '@base-ui/react/dialog';
import type { ReactNode } from 'react';
import { CloseButton } from '@/components/ui/CloseButton';
import { DialogFrame } from './DialogFrame';
import { SCROLLS_ALONG, SCROLLS_WHOLE } from './lowWindows';
import type { OverlayProps } from './useOverlay';

export type DialogProps = OverlayProps & {
  title: ReactNode;
  /** Second line of the head. */
  detail?: ReactNode;
  /** In the head, before the x. */
  actions?: ReactNode;
  footer?: ReactNode;
  /** "sm" for one question; "md" for forms; "lg" fills the screen up to 1240 px, for work on a list and its details. */
  size?: 'sm' | 'md' | 'lg';
  children: ReactNode;
};

const FORM = { head: 'px-6 py-5', title: 'text-h3', body: 'px-inset pb-6 [--inset:24px]' };
const SIZES = {
  sm: { ...FORM, frame: 'max-h-full max-w-[440px] rounded-3xl' },
  md: { ...FORM, frame: 'max-h-full max-w-[560px] rounded-3xl' },
  lg: {
    frame: 'h-full max-w-[1240px] rounded-2xl',
    head: 'border-b border-line px-6 py-4',
    title: 'text-panel',
    body: '',
  },
};

export default function DialogPanel({
  title,
  detail,
  actions,
  footer,
  size = 'md',
  children,
  ...overlay
}: DialogProps) {
  const look = SIZES[size];
  return (
    <DialogFrame {...overlay} className={`flex flex-col overflow-hidden ${look.frame}`}>
      <div className={SCROLLS_WHOLE}>
        <header className={`flex shrink-0 items-center gap-3 ${look.head}`}>
          <div className="min-w-0 flex-1">
            <Dialog.Title className={look.title}>{title}</Dialog.Title>
            {detail && (
              <Dialog.Description className="mt-0.5 text-section font-normal text-ink-sub">
                {detail}
              </Dialog.Description>
            )}
          </div>
          {actions}
          <Dialog.Close render={<CloseButton />} />
        </header>
        <div className={`${SCROLLS_ALONG} ${look.body}`}>{children}</div>
        {footer && <footer className="shrink-0 border-t border-line px-6 py-4">{footer}</footer>}
      </div>
    </DialogFrame>
  );
}
