import type { RefObject } from 'react';
import type { OverlayProps } from './useOverlay';

export type AnchoredProps = OverlayProps & {
  /** The button that opened it; `useAnchor` gives both. */
  anchor: RefObject<HTMLElement | null>;
  side?: 'top' | 'bottom' | 'left' | 'right';
  align?: 'start' | 'center' | 'end';
};

type ChangeDetails = { event: Event; cancel: () => void };

/** Tells of a closing, except by a press on the anchor: its own click closes, and would open again. */
export const closing =
  ({ anchor, onClose }: AnchoredProps) =>
  (open: boolean, { event, cancel }: ChangeDetails) => {
    if (open) return;
    const target = event instanceof FocusEvent ? event.relatedTarget : event.target;
    const onAnchor = target instanceof Node && anchor.current?.contains(target);
    if (onAnchor && !(event instanceof KeyboardEvent)) cancel();
    else onClose();
  };

export const ANCHORED_MOTION =
  'origin-(--transform-origin) transition-[opacity,scale] duration-150 ease-settle starting:scale-95 starting:opacity-0 data-ending-style:scale-95 data-ending-style:opacity-0';

/** What they keep free along the window's edges; at the top the desktop program's title bar may lie. */
export const WINDOW_EDGES = { top: 48, right: 12, bottom: 12, left: 12 };
