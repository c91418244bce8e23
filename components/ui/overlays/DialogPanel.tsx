/*
 * Lays out a dialog as a head with title and close button, a body and an optional foot. The props
 * it doesn't draw itself go on to `DialogFrame`, whose `onOpenChange` turns a press on the close
 * button into `onClose`.
 */
import { Dialog } from '@base-ui/react/dialog';
import type { ReactNode } from 'react';
import { CloseButton } from '@/components/ui/CloseButton';
import { DialogFrame } from './DialogFrame';
import { SCROLLS_ALONG, SCROLLS_WHOLE } from './lowWindows';
import type { OverlayProps } from './useOverlay';

export type DialogProps = OverlayProps & {
  /**
   * Drawn as `Dialog.Title`, which gives the dialog its name for screen readers.
   */
  title: ReactNode;
  /** Second line of the head. */
  detail?: ReactNode;
  footer?: ReactNode;
  children: ReactNode;
};

/**
 * `insist` is not among these props, so a press on the backdrop closes this dialog too.
 */
export default function DialogPanel({ title, detail, footer, children, ...overlay }: DialogProps) {
  return (
    <DialogFrame {...overlay} className="flex max-h-full max-w-[440px] flex-col overflow-hidden rounded-3xl">
      <div className={SCROLLS_WHOLE}>
        <header className="flex shrink-0 items-center gap-3 px-6 py-5">
          <div className="min-w-0 flex-1">
            <Dialog.Title className="text-h3">{title}</Dialog.Title>
            {detail && (
              <Dialog.Description className="mt-0.5 text-section font-normal text-ink-sub">
                {detail}
              </Dialog.Description>
            )}
          </div>
          <Dialog.Close render={<CloseButton />} />
        </header>
        <div className={`px-inset pb-6 [--inset:24px] ${SCROLLS_ALONG}`}>{children}</div>
        {footer && <footer className="shrink-0 border-t border-line px-6 py-4">{footer}</footer>}
      </div>
    </DialogFrame>
  );
}
