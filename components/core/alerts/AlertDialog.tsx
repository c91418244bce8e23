import {
  CircleAlert,
  CircleCheck,
  CircleQuestionMark,
  Clock,
  Info,
  type LucideIcon,
  TriangleAlert,
} from 'lucide-react';
import { type KeyboardEvent, type MouseEvent, useEffect, useId, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import {
  MESSAGE_TEXT,
  MESSAGE_TITLE,
  MessageButton,
  MessageCard,
  type MessageTone,
  messageBorder,
} from '@/components/ui/MessageCard';
import { LAYERS, WHOLE_WINDOW } from '@/components/ui/overlays/layers';
import { heirOf, placeOfFocus } from '@/components/ui/overlays/returnFocus';
import { DOUBLE_PRESS } from '@/components/ui/useFirstPress';
import { tx } from '@/i18n/tx';
import type { AlertState, AlertType } from './AlertProvider';

type Look = { icon: LucideIcon; tone: MessageTone; asks?: boolean; insists?: boolean };

const LOOKS: Record<AlertType, Look> = {
  success: { icon: CircleCheck, tone: 'green' },
  error: { icon: CircleAlert, tone: 'red' },
  warning: { icon: TriangleAlert, tone: 'orange', asks: true },
  info: { icon: Info, tone: 'blue' },
  confirm: { icon: CircleQuestionMark, tone: 'blue', asks: true, insists: true },
  pending: { icon: Clock, tone: 'amber' },
};

export type AlertDialogProps = { alert: AlertState; close: () => void };

/**
 * Not built on the kit's dialog: it lies above everything, open sheets included, and these must neither
 * close nor take the focus back while it is answered.
 */
export default function AlertDialog({ alert, close }: AlertDialogProps) {
  const { icon, tone, asks, insists } = LOOKS[alert.type] ?? LOOKS.info;
  const id = useId();
  const layer = useFocusInside(alert.onConfirm);
  const pressBeganInside = useRef(false);
  const isSettled = useIsSettled(alert.onConfirm);

  const answer = (action: () => void) => () => {
    action();
    close();
  };
  const dismiss = answer(alert.onClose);
  const pressBackdrop = (event: MouseEvent) => {
    // A press that began on the card, to select text, and ends beside it is none on the backdrop.
    if (event.target === event.currentTarget && !pressBeganInside.current && !insists) dismiss();
  };
  const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    event.stopPropagation(); // a sheet beneath listens for Escape too
    if (!isSettled && (event.key === 'Enter' || event.key === ' ')) event.preventDefault();
    if (event.key === 'Escape') dismiss();
    if (event.key === 'Tab') keepFocusInside(event);
  };

  return createPortal(
    // biome-ignore lint/a11y/noStaticElementInteractions: the backdrop; the close button does the same by keyboard
    <div
      ref={layer}
      tabIndex={-1}
      className={`${WHOLE_WINDOW} grid place-items-center bg-black/65 p-4 outline-none footless:p-2`}
      style={{ zIndex: LAYERS.alert }}
      onPointerDown={(event) => {
        pressBeganInside.current = event.target !== event.currentTarget;
      }}
      onClick={pressBackdrop}
      onKeyDown={onKeyDown}
    >
      <div
        role="alertdialog"
        aria-modal
        aria-labelledby={alert.title ? `${id}-title` : undefined}
        aria-describedby={`${id}-message`}
        className={`rise relative max-h-full w-full max-w-[384px] overflow-y-auto rounded-3xl border bg-card p-6 text-center text-ink footless:p-4 shadow-panel ${messageBorder(tone)}`}
      >
        <MessageCard
          icon={icon}
          tone={tone}
          title={
            alert.title && (
              <h2 id={`${id}-title`} className={MESSAGE_TITLE}>
                {alert.title}
              </h2>
            )
          }
          message={
            <p id={`${id}-message`} className={MESSAGE_TEXT}>
              {alert.message}
            </p>
          }
          onClose={dismiss}
          buttons={
            <>
              {asks && alert.cancelText !== null && (
                <MessageButton
                  onClick={answer(alert.onCancel)}
                  data-autofocus={!alert.beginsOnConfirm || undefined}
                >
                  {alert.cancelText || tx('İptal')}
                </MessageButton>
              )}
              <MessageButton tone={tone} onClick={answer(alert.onConfirm)} data-autofocus>
                {alert.confirmText || tx('Tamam')}
              </MessageButton>
            </>
          }
        />
      </div>
      {!isSettled && <i aria-hidden className="absolute inset-0" />}
    </div>,
    document.body,
  );
}

/** False for the moment in which a second press on the button that has opened it may come, which answers nothing. */
function useIsSettled(request: unknown) {
  const [settled, setSettled] = useState<unknown>();
  useEffect(() => {
    const timer = setTimeout(setSettled, DOUBLE_PRESS, () => request);
    return () => clearTimeout(timer);
  }, [request]);
  return settled === request;
}

/** Moves the focus in for each request (a question begins on its harmless button) and back at the end. */
function useFocusInside(request: unknown) {
  const layer = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const before = placeOfFocus();
    return () => heirOf(before)?.focus();
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a replaced request is a new dialog to its reader
  useEffect(
    () => layer.current?.querySelector<HTMLElement>('[data-autofocus]')?.focus({ preventScroll: true }),
    [request],
  );
  return layer;
}

function keepFocusInside(event: KeyboardEvent<HTMLElement>) {
  const buttons: Element[] = [...event.currentTarget.querySelectorAll('button')];
  const at = buttons.indexOf(document.activeElement ?? event.currentTarget);
  const next = event.shiftKey ? (at <= 0 ? buttons.length : at) - 1 : (at + 1) % buttons.length;
  event.preventDefault();
  (buttons[next] as HTMLElement | undefined)?.focus();
}
