import { type ReactNode, useEffect, useRef, useState } from 'react';
import { PullToRefresh } from '@/components/ui/PullToRefresh';

const REFRESH = 600;

/** Fills a screen whose lists are live: pulling it down answers the finger and loads nothing. */
export function PullablePage({ children }: { children: ReactNode }) {
  const scroller = useRef<HTMLDivElement>(null);
  const [refreshing, setRefreshing] = useState(false);
  useEffect(() => {
    if (!refreshing) return;
    const timer = setTimeout(setRefreshing, REFRESH, false);
    return () => clearTimeout(timer);
  }, [refreshing]);
  return (
    <PullToRefresh
      scroller={scroller}
      refreshing={refreshing}
      onRefresh={() => setRefreshing(true)}
      className="mx-(--bleed,0px) h-full bg-canvas text-ink [--bleed:0px]"
    >
      {children}
    </PullToRefresh>
  );
}
