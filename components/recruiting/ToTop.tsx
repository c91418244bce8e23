/*
 * Lays an invisible strip, 400 pixels high, at the top of the page and gives it, with the scroller
 * found from it, to a button fixed in the bottom corner.
 */
import { useRef } from 'react';
import { ScrollToTop } from '@/components/jobs/feed/ScrollToTop';
import { useScrollPlace } from '@/components/ui/lists/useScrollPlace';

/** For a page that scrolls as a whole. */
export function ToTop() {
  const start = useRef<HTMLDivElement>(null);
  const { scroller } = useScrollPlace(start);
  return (
    <>
      <div ref={start} aria-hidden className="pointer-events-none absolute top-0 h-[400px] w-px" />
      <div className="fixed right-0 bottom-0 z-10">
        <ScrollToTop scroller={scroller} start={start} />
      </div>
    </>
  );
}
