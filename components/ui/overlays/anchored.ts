import type { RefObject } from 'react';
import { LAYERS } from './layers';
import type { OverlayProps } from './useOverlay';

type Placement = {
  /** The button that opened it; `useAnchor` gives both. */
  anchor: RefObject<HTMLElement | null>;
  side?: 'top' | 'bottom' | 'left' | 'right';
  align?: 'start' | 'center' | 'end';
};
export type AnchoredProps = OverlayProps & Placement;

/** What a panel keeps free along the window's edges; at the top the desktop program's title bar may lie. */
export const WINDOW_EDGES = { top: 48, right: 12, bottom: 12, left: 12 };

/** Where the panel stands: spread it on its positioner. */
export const placed = ({ anchor, side = 'bottom', align = 'end' }: Placement) => ({
  anchor,
  side,
  align,
  sideOffset: 8,
  collisionPadding: WINDOW_EDGES,
  style: { zIndex: LAYERS.popover },
});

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
