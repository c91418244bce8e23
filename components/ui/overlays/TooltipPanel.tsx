/*
 * Draws the text beside its anchor for as long as the parent keeps it mounted. It has no open
 * state of its own: a request to close only goes to `onClose`, and the parent then removes it.
 */
import { Tooltip } from '@base-ui/react/tooltip';
import type { RefObject } from 'react';
import { ANCHORED_MOTION, placed } from './anchored';

export type TooltipPanelProps = {
  text: string;
  side?: 'top' | 'bottom' | 'left' | 'right';
  anchor: RefObject<HTMLElement | null>;
  onClose: () => void;
};

/**
 * The default matters: left undefined, `side` would fall to `placed`, which puts a panel at the
 * bottom.
 */
export default function TooltipPanel({ text, side = 'top', anchor, onClose }: TooltipPanelProps) {
  return (
    <Tooltip.Root open onOpenChange={(open) => !open && onClose()}>
      <Tooltip.Portal>
        <Tooltip.Positioner {...placed({ anchor, side, align: 'center' }, 'tooltip')}>
          <Tooltip.Popup
            aria-hidden
            className={`pointer-events-none max-w-64 rounded-lg bg-slate-900 px-3 py-1.5 text-caption text-white dark:bg-slate-200 dark:text-slate-900 ${ANCHORED_MOTION}`}
          >
            {text}
          </Tooltip.Popup>
        </Tooltip.Positioner>
      </Tooltip.Portal>
    </Tooltip.Root>
  );
}
