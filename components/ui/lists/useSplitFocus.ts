import { type RefObject, useLayoutEffect, useRef } from 'react';

type Pane = RefObject<HTMLElement | null>;

/** Where the detail covers the list, the focus goes along with the reader; back leads it to the row it came from. */
export function useSplitFocus(open: string | undefined, list: Pane, detail: Pane) {
  const opener = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const focused = document.activeElement as HTMLElement;
    if (open === undefined) {
      if (focused === document.body) opener.current?.focus();
      return;
    }
    list.current!.querySelector('[aria-current]')?.scrollIntoView({ block: 'nearest' });
    if (list.current!.contains(focused)) opener.current = focused;
    const isCovered = getComputedStyle(list.current!).visibility === 'hidden';
    if (isCovered && !detail.current!.contains(focused)) detail.current!.focus({ preventScroll: true });
  }, [open, list, detail]);
}
