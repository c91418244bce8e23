import type { ReactNode, RefObject } from 'react';
import { PullToRefresh } from '@/components/ui/PullToRefresh';

type ListAreaProps = {
  scroller: RefObject<HTMLDivElement | null>;
  refreshing: boolean;
  onRefresh: () => void;
  children: ReactNode;
};

/** What scrolls beneath the head of the job market: one for each tab, so that each keeps its place. */
export const ListArea = ({ children, ...area }: ListAreaProps) => (
  <PullToRefresh className="h-full" {...area}>
    <div className="relative mx-auto flex min-h-full max-w-[1280px] flex-col px-5 pt-5 pb-(--foot,48px) lg:pt-4 lg:px-8">
      {children}
    </div>
  </PullToRefresh>
);
