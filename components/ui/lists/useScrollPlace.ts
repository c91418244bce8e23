import { type RefObject, useLayoutEffect, useRef, useState } from 'react';

const scrolls = (element: Element) => /auto|scroll/.test(getComputedStyle(element).overflowY);

function scrollerAround(element: Element): HTMLElement {
  let area = element.parentElement;
  while (area && !scrolls(area)) area = area.parentElement;
  return area ?? document.documentElement;
}

/**
 * What scrolls around an element, and how far below its top the element begins: what a list has to know that draws
 * only the rows near the view. What lies above it may grow at any time.
 */
export function useScrollPlace(element: RefObject<HTMLElement | null>) {
  const scroller = useRef<HTMLElement>(null);
  const [top, setTop] = useState<number>();
  useLayoutEffect(() => {
    const area = scrollerAround(element.current!);
    scroller.current = area;
    const measure = () => {
      if (!element.current || !area.clientHeight) return; // its screen is hidden
      const distance = element.current.getBoundingClientRect().top - area.getBoundingClientRect().top;
      setTop(Math.round(distance + area.scrollTop));
    };
    measure();
    const observer = new ResizeObserver(measure);
    for (const part of area.children) observer.observe(part);
    return () => observer.disconnect();
  }, [element]);
  return { scroller, top };
}
