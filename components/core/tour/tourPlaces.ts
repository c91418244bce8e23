import type { CSSProperties } from 'react';
import { BAR_HEIGHT, BOTTOM_INSET } from '@/components/core/tabs/tabBarMeasures';
import { TABS } from '@/components/core/tabs/tabs';
import type { TourStep } from './tourSteps';
import type { Frame } from './useTour';

const MARGIN = 6; // of the spot around its tab
const GAP = 14; // between the spot and the card
const GREETING_RISE = 170; // of the first and the last card above the window's middle

/** Over one tab of the bar. */
export function spotPlace(tab: number, bar: Frame): CSSProperties {
  const slot = bar.w / TABS.length;
  return {
    left: bar.x + tab * slot - MARGIN,
    top: bar.y - MARGIN,
    width: slot + 2 * MARGIN,
    height: bar.h + 2 * MARGIN,
  };
}

/** With its upper edge in the window, however low that is: the card then scrolls. */
const above = (foot: string) => ({ bottom: `calc(${foot})`, maxHeight: `calc(100% - 16px - ${foot})` });
const aboveFoot = (pixels: number) => above(`(${BOTTOM_INSET} + ${BAR_HEIGHT + pixels}px)`);

export function cardPlace({ tab, target }: TourStep, bar: Frame | null, windowHeight: number): CSSProperties {
  if (target) return aboveFoot(16);
  if (tab === undefined) return { top: `max(16px, calc(50% - ${GREETING_RISE}px))` };
  if (!bar) return aboveFoot(MARGIN + GAP);
  const top = bar.y - MARGIN;
  if (top > windowHeight * 0.45) return above(`${windowHeight - top + GAP}px`);
  return { top: bar.y + bar.h + MARGIN + GAP };
}
