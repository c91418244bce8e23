/*
 * Dims the window and shows a small text bubble tied to one control. The popover counts as open
 * for as long as the component is mounted, so the caller shows and hides it by mounting and
 * unmounting. Every way out ends in onSkip, and no open state is kept here, so the bubble stays
 * until the caller reacts to that call.
 */
import { Popover } from '@base-ui/react/popover';
import { type RefObject, useRef } from 'react';
import { ANCHORED_MOTION, WINDOW_EDGES } from '@/components/ui/overlays/anchored';
import { LAYERS, WHOLE_WINDOW } from '@/components/ui/overlays/layers';
import { tx } from '@/i18n/tx';

export type SpotlightBubbleProps = {
  /**
   * A ref and not the element itself, because the element exists only once the page is drawn.
   */
  anchor: RefObject<HTMLElement | null>;
  /** Any press, and Escape: there is nothing else to do here. */
  onSkip: () => void;
  /** Already in the reader's language. */
  description: string;
  /** The side of the control on which the bubble stands, where there is room. */
  placement?: 'top' | 'bottom';
};

export default function SpotlightBubble({
  anchor,
  onSkip,
  description,
  placement = 'bottom',
}: SpotlightBubbleProps) {
  // On a button the browser would draw its frame, for people with a mouse too.
  const bubble = useRef<HTMLDivElement>(null);
  // `open` is fixed, so the popover can only ask to be closed: a change to false becomes onSkip, a
  // change to true is ignored. "Atla" lies inside the popup, which has a click handler of its own;
  // stopping the event there keeps one press from calling onSkip twice.
  return (
    <Popover.Root open modal onOpenChange={(open) => !open && onSkip()}>
      <Popover.Portal>
        <Popover.Backdrop
          className={`${WHOLE_WINDOW} bg-black/55 transition-opacity duration-150 starting:opacity-0`}
          style={{ zIndex: LAYERS.spotlight }}
        />
        <Popover.Positioner
          anchor={anchor}
          side={placement}
          sideOffset={16}
          arrowPadding={16}
          collisionPadding={WINDOW_EDGES}
          style={{ zIndex: LAYERS.spotlight }}
        >
          <Popover.Popup
            ref={bubble}
            initialFocus={bubble}
            onClick={onSkip}
            className={`max-w-[260px] cursor-pointer rounded-xl bg-neutral-900 px-3.5 py-3 shadow-float outline-none dark:ring-1 dark:ring-white/15 ${ANCHORED_MOTION}`}
          >
            <Popover.Arrow className="size-3 rotate-45 rounded-[2px] bg-neutral-900 data-[side=bottom]:-top-1.5 data-[side=top]:-bottom-1.5 dark:border-white/15 dark:data-[side=top]:border-r dark:data-[side=top]:border-b dark:data-[side=bottom]:border-t dark:data-[side=bottom]:border-l" />
            <Popover.Title render={<p />} className="text-[13px]/[19px] text-slate-200">
              {description}
            </Popover.Title>
            <Popover.Close
              onClick={(event) => event.stopPropagation()}
              className="relative mt-2 ml-auto block font-bold text-[13px]/[19px] text-orange-500 after:absolute after:-inset-2"
            >
              {tx('Atla')}
            </Popover.Close>
          </Popover.Popup>
        </Popover.Positioner>
      </Popover.Portal>
    </Popover.Root>
  );
}
