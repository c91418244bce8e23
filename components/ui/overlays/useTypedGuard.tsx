import { type MouseEvent, type SyntheticEvent, useEffect, useRef, useState } from 'react';
import { tx } from '@/i18n/tx';
import { ConfirmDialog } from './ConfirmDialog';
import { useBackToClose } from './useBackToClose';
import type { OverlayProps } from './useOverlay';

export type GuardedProps = OverlayProps & {
  /**
   * For forms: no stray press beside it closes it, and once something is typed or chosen in it, its x, Escape and "back"
   * ask before it is lost. It also stays for whoever leaves its screen and returns.
   */
  insist?: boolean;
  /** While what it sends cannot be called back: nothing closes it but its own `onClose`. */
  held?: boolean;
};

/** A search is never finished, and a password is soon typed again. */
const NO_LOSS = '[type=search], [type=password]';
const CHOICE = '[role=option], [aria-pressed]';
/** Marks what people would miss though nobody has typed it here: files, and what was read from them. */
const FILLED = '[data-filled]';

type Options = GuardedProps & {
  /** Where what is typed would wait for the next form. */
  onDiscard?: () => void;
};

/** What a frame does so that nothing is lost that somebody has typed in it. */
export function useTypedGuard({ open, onClose, insist = false, held, onDiscard }: Options) {
  const frame = useRef<HTMLDivElement>(null);
  const focused = useRef<HTMLElement>(null);
  const [isTyped, setTyped] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const [wasOpen, setWasOpen] = useState(open);
  if (open !== wasOpen) {
    setWasOpen(open);
    setTyped(false);
    setAsking(false);
  }

  const leave = useRef(onClose);
  const leaveBy = (way: () => void) => {
    if (held) return;
    const { current } = frame;
    if (!insist || !(isTyped || current?.querySelector(FILLED))) return way();
    leave.current = way;
    // After a press beside the form nothing in it has the focus.
    focused.current =
      current?.querySelector<HTMLElement>(':focus') ?? current?.closest('[role=dialog]') ?? null;
    setAsking(true);
  };
  const close = () => leaveBy(onClose);
  // The desktop program leads to other pages and ends without the browser's "back".
  useEffect(() => {
    if (!open || !insist || !globalThis.keldoDesktop) return;
    const stay = (event: Event) => {
      if (isTyped || frame.current?.querySelector(FILLED)) event.preventDefault();
    };
    addEventListener('beforeunload', stay);
    return () => removeEventListener('beforeunload', stay);
  }, [open, insist, isTyped]);
  useBackToClose({ open: open && insist, onClose: close });

  return {
    close,
    /** For a button that closes the window and does something more: asks as `close` does. */
    leaveBy,
    /** What was typed is stored. */
    settle: () => setTyped(false),
    /** For the element around the fields. It also hears lists and windows that they open. */
    frame: {
      ref: frame,
      onInput: ({ target }: SyntheticEvent) => {
        if (!(target as Element).matches(NO_LOSS)) setTyped(true);
      },
      onClick: ({ target }: MouseEvent) => {
        if ((target as Element).closest(CHOICE)) setTyped(true);
      },
    },
    question: insist && (
      <ConfirmDialog
        open={isAsking}
        onClose={() => setAsking(false)}
        title={tx('Yazdıklarınız silinsin mi?')}
        cancelText={tx('Yazmaya Devam Et')}
        confirmText={tx('Sil')}
        tone="red"
        finalFocus={focused}
        onConfirm={() => {
          onDiscard?.();
          leave.current();
        }}
      />
    ),
  };
}
