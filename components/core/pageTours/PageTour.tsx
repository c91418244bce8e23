import type { ReactElement } from 'react';
import { tx } from '@/i18n/tx';
import { PAGE_TOURS } from './pageTours';
import { SpotlightTooltip } from './SpotlightTooltip';
import { usePageTour } from './usePageTour';

type PageTourProps = {
  id: keyof typeof PAGE_TOURS;
  /** The screen is about to open a window, which comes first. */
  isHeld?: boolean;
  children: ReactElement;
};

/** Explains the control inside once: `<PageTour id="company-jobs"><Button>Yeni İlan</Button></PageTour>`. */
export function PageTour({ id, isHeld, children }: PageTourProps) {
  const { text, after, placement }: { text: string; after?: string; placement?: 'top' | 'bottom' } =
    PAGE_TOURS[id];
  const { showTour, skipTour } = usePageTour(id, after, isHeld);
  return (
    <SpotlightTooltip visible={showTour} onSkip={skipTour} description={tx(text)} placement={placement}>
      {children}
    </SpotlightTooltip>
  );
}
