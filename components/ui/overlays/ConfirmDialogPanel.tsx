/*
 * Draws a question with a cancel and a confirm button inside `DialogFrame`. The panel holds no
 * state: the caller owns `open` and `busy`, and every way of closing goes through one guarded
 * function.
 */
import { Dialog } from '@base-ui/react/dialog';
import { CircleQuestionMark } from 'lucide-react';
import type { ReactNode, RefObject } from 'react';
import {
  MESSAGE_TEXT,
  MESSAGE_TITLE,
  MessageButton,
  MessageCard,
  type MessageTone,
} from '@/components/ui/MessageCard';
import { Spinner } from '@/components/ui/Spinner';
import type { Icon } from '@/components/ui/theme/tones';
import { tx } from '@/i18n/tx';
import { DialogFrame } from './DialogFrame';
import type { OverlayProps } from './useOverlay';

export type ConfirmDialogProps = OverlayProps & {
  title: string;
  message?: ReactNode;
  confirmText: string;
  cancelText?: string;
  /**
   * Confirming does not close the dialog. The caller sets `busy` while the work runs and `open` to
   * false when it is done.
   */
  onConfirm: () => void;
  /** The work is under way: nothing can be pressed and nothing closes the dialog. */
  busy?: boolean;
  icon?: Icon;
  /**
   * Colours both the card and the confirm button; the cancel button is drawn without it.
   */
  tone?: MessageTone;
  /**
   * Left out, the focus goes where `DialogFrame` returns it by itself.
   */
  finalFocus?: RefObject<HTMLElement | null>;
  /** Between text and buttons: a field for the reason, a box to tick. */
  children?: ReactNode;
};

export default function ConfirmDialogPanel({
  open,
  onClose,
  title,
  message,
  confirmText,
  cancelText = tx('Vazgeç'),
  onConfirm,
  busy,
  icon = CircleQuestionMark,
  tone = 'blue',
  finalFocus,
  children,
}: ConfirmDialogProps) {
  // Serves the frame, the card and the cancel button alike. The guard is needed here because
  // disabling the button alone would not stop the frame, which also asks to close on Escape.
  const close = () => !busy && onClose();
  return (
    <DialogFrame
      open={open}
      onClose={close}
      insist
      finalFocus={finalFocus}
      className="relative max-h-full max-w-[384px] overflow-y-auto rounded-3xl p-6 text-center footless:p-4"
    >
      <MessageCard
        icon={icon}
        tone={tone}
        title={<Dialog.Title className={MESSAGE_TITLE}>{title}</Dialog.Title>}
        message={message && <Dialog.Description className={MESSAGE_TEXT}>{message}</Dialog.Description>}
        onClose={close}
        buttons={
          <>
            <MessageButton onClick={close} disabled={busy}>
              {cancelText}
            </MessageButton>
            <MessageButton tone={tone} onClick={onConfirm} busy={busy}>
              {busy && <Spinner className="mr-2 inline size-4 align-[-3px]" />}
              {confirmText}
            </MessageButton>
          </>
        }
      >
        {children && <div className="mt-5 text-left">{children}</div>}
      </MessageCard>
    </DialogFrame>
  );
}
