import { type RefObject, useEffect, useEffectEvent } from 'react';

/**
 * Tells whether an element is within what shows of its scroller, now and at every change; a hidden scroller tells
 * nothing. `margin` widens the view; `again` asks anew whenever it changes.
 */
export function useIntersection(
  element: RefObject<Element | null>,
  scroller: RefObject<Element | null>,
  report: (isWithin: boolean) => void,
  { margin, again }: { margin?: string; again?: unknown } = {},
) {
  const onReport = useEffectEvent(report);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new observer reports at once
  useEffect(() => {
    const root = scroller.current!;
    const observer = new IntersectionObserver(
      (entries) => root.clientHeight > 0 && onReport(entries.at(-1)!.isIntersecting),
      { root, rootMargin: margin },
    );
    observer.observe(element.current!);
    return () => observer.disconnect();
  }, [element, scroller, margin, again]);
}
