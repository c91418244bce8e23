import { Popover } from '@base-ui/react/popover';
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { ANCHORED_MOTION, type AnchoredProps, closing, placed } from './anchored';

export type PopoverProps = AnchoredProps & {
  /** Its name for screen readers. */
  label: string;
  /** As wide as the anchor, for lists beneath a field. */
  fitAnchor?: boolean;
  /** The keyboard stays where it is, in the field that works the list. */
  keepsFocus?: boolean;
  children: ReactNode;
};

export default function PopoverPanel({ label, fitAnchor, keepsFocus, children, ...anchored }: PopoverProps) {
  const size = fitAnchor
    ? 'w-(--anchor-width) min-w-72 max-h-[min(400px,var(--available-height))]'
    : 'max-w-90 p-4';
  const { open, anchor } = anchored;
  const popup = useRef<HTMLDivElement>(null);
  // At once, not after the panel has moved out: the next Tab goes on from the anchor.
  useLayoutEffect(() => {
    if (open || keepsFocus) return;
    const { activeElement, body } = document;
    if (activeElement === body || popup.current?.contains(activeElement))
      anchor.current?.focus({ preventScroll: true });
  }, [open, keepsFocus, anchor]);
  return (
    <Popover.Root open={anchored.open} onOpenChange={closing(anchored)}>
      <Popover.Portal>
        <Popover.Positioner {...placed({ align: fitAnchor ? 'start' : 'end', ...anchored })}>
          <Popover.Popup
            ref={popup}
            aria-label={label}
            initialFocus={keepsFocus ? false : undefined}
            finalFocus={false}
            className={`flex max-h-(--available-height) flex-col overflow-hidden rounded-2xl bg-card text-sm text-ink shadow-panel outline-none ${size} ${ANCHORED_MOTION}`}
          >
            {children}
          </Popover.Popup>
        </Popover.Positioner>
      </Popover.Portal>
    </Popover.Root>
  );
}
