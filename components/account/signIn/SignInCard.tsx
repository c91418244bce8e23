/*
 * Wraps its children in two boxes: the inner one grows freely, and the outer one is given its
 * height in pixels, because CSS doesn't animate a change between two automatic heights.
 */
import { type ReactNode, useEffect, useRef } from 'react';

/** The white card; it moves to its new height when its content changes. */
export function SignInCard({ children }: { children: ReactNode }) {
  const card = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const inner = content.current;
    if (!inner) return;
    const observer = new ResizeObserver(() => {
      // `offsetHeight` includes the inner box's padding; the observer's content size would leave
      // it out and clip the card.
      if (card.current) card.current.style.height = `${inner.offsetHeight}px`;
    });
    observer.observe(inner);
    return () => observer.disconnect();
  }, []);
  return (
    <div
      ref={card}
      className="mx-auto w-full max-w-[440px] overflow-clip rounded-[28px] bg-white text-ink shadow-[0_32px_64px_-24px_rgba(2,20,40,.6)] duration-320 ease-settle motion-safe:transition-[height] dark:bg-[#0f172a] dark:[--card:#17213a] dark:[--line-strong:#334155] dark:[--line:#1e293b] dark:[--surface-hover:rgba(255,255,255,.08)]"
    >
      <div ref={content} className="space-y-4 p-5 md:space-y-5 md:p-7">
        {children}
      </div>
    </div>
  );
}
