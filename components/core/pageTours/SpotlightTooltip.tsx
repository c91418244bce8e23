/*
 * Wraps a control in a span and, while visible, adds a pulsing ring and the bubble. The span is
 * drawn in both states, so the control is not mounted anew when a tour starts or ends, and it
 * serves as the bubble's anchor.
 */
import '@/components/ui/motion/swell.css';
import './spotlight.css';
import { type ReactNode, useEffect, useRef } from 'react';
import { onDemand } from '@/components/ui/onDemand';
import type { SpotlightBubbleProps } from './SpotlightBubble';

/**
 * Loaded by its own import, so that screens without a due tour need not fetch the popover code.
 */
const SpotlightBubble = onDemand<SpotlightBubbleProps>(() => import('./SpotlightBubble'));

type SpotlightTooltipProps = Omit<SpotlightBubbleProps, 'anchor'> & {
  visible: boolean;
  /** The control that is explained; it keeps its place and its use. */
  children: ReactNode;
};

/** Points at one control and dims the rest of the window. */
export function SpotlightTooltip({ visible, children, ...bubble }: SpotlightTooltipProps) {
  const anchor = useRef<HTMLSpanElement>(null);
  useEffect(() => {
    // 'nearest' leaves a control that is already in view where it is. The optional call covers
    // environments without scrollIntoView, such as jsdom.
    if (visible) anchor.current!.scrollIntoView?.({ block: 'nearest' });
  }, [visible]);
  return (
    <span
      ref={anchor}
      className={`relative inline-flex max-w-full ${visible ? '[--swell:1.06] *:first:animate-[swell_700ms_ease-in-out_infinite_alternate]' : ''}`}
    >
      {children}
      {visible && (
        <>
          <i
            aria-hidden
            className="pointer-events-none absolute -inset-[5px] animate-[spotlight-ring_700ms_ease-in-out_infinite_alternate] rounded-[14px] border-2 border-orange-500 opacity-80"
          />
          <SpotlightBubble anchor={anchor} {...bubble} />
        </>
      )}
    </span>
  );
}
