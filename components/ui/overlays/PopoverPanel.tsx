import { Popover } from '@base-ui/react/popover';
import type { ReactNode } from 'react';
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
  return (
    <Popover.Root open={anchored.open} onOpenChange={closing(anchored)}>
      <Popover.Portal>
        <Popover.Positioner {...placed({ align: fitAnchor ? 'start' : 'end', ...anchored })}>
          <Popover.Popup
            aria-label={label}
            initialFocus={keepsFocus ? false : undefined}
            finalFocus={keepsFocus ? false : anchored.anchor}
            className={`flex max-h-(--available-height) flex-col overflow-hidden rounded-2xl bg-card text-sm text-ink shadow-panel outline-none ${size} ${ANCHORED_MOTION}`}
          >
            {children}
          </Popover.Popup>
        </Popover.Positioner>
      </Popover.Portal>
    </Popover.Root>
  );
}
