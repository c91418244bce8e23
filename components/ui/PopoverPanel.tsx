/*
 * Puts content in a floating panel beside an anchor, built on Base UI's popover. Whether it is
 * open is the caller's to say: the library only reports a wish to close, which `closing` handles.
 * On closing, focus goes back to the anchor.
 */
import { Popover } from '@base-ui/react/popover';
import type { ReactNode } from 'react';
import { ANCHORED_MOTION, type AnchoredProps, closing, WINDOW_EDGES } from './anchored';
import { LAYERS } from './layers';

export type PopoverProps = AnchoredProps & {
  /** Its name for screen readers. */
  label: string;
  /** As wide as the anchor, for lists beneath a field. */
  fitAnchor?: boolean;
  children: ReactNode;
};

export default function PopoverPanel({ label, fitAnchor, children, ...anchored }: PopoverProps) {
  // A list under a field lines up with the field's start, other panels with the anchor's end,
  // unless the caller names an `align`.
  const { open, anchor, side = 'bottom', align = fitAnchor ? 'start' : 'end' } = anchored;
  // A fitted list has the anchor's width but at least 18rem, and is at most 400 px high: with 300
  // px free it gets 300.
  const size = fitAnchor
    ? 'w-(--anchor-width) min-w-72 max-h-[min(400px,var(--available-height))]'
    : 'max-w-90 p-4';
  return (
    <Popover.Root open={open} onOpenChange={closing(anchored)}>
      <Popover.Portal>
        <Popover.Positioner
          anchor={anchor}
          side={side}
          align={align}
          sideOffset={8}
          collisionPadding={WINDOW_EDGES}
          style={{ zIndex: LAYERS.popover }}
        >
          <Popover.Popup
            aria-label={label}
            finalFocus={anchor}
            className={`flex max-h-(--available-height) flex-col overflow-hidden rounded-2xl bg-card text-sm text-ink shadow-panel outline-none ${size} ${ANCHORED_MOTION}`}
          >
            {children}
          </Popover.Popup>
        </Popover.Positioner>
      </Popover.Portal>
    </Popover.Root>
  );
}
