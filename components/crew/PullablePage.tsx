import type { ReactNode } from 'react';
import { PullToRefresh } from '@/components/ui/PullToRefresh';
import { usePulledSpinner } from '@/components/ui/usePulledSpinner';

/** Fills a screen whose lists are live. */
export const PullablePage = ({ children }: { children: ReactNode }) => (
  <div className="mx-(--bleed,0px) h-full">
    <PullToRefresh {...usePulledSpinner(600)} className="h-full bg-canvas text-ink [--bleed:0px]">
      {children}
    </PullToRefresh>
  </div>
);
