import { type RefObject, useLayoutEffect, useRef } from 'react';

type Pane = RefObject<HTMLElement | null>;
type Split = { open: string | undefined; isCovered: boolean; list: Pane; detail: Pane };

/** Where the detail covers the list, the focus goes along with the reader; back leads it to the row it came from. */
export function useSplitFocus({ open, isCovered, list, detail }: Split) {
  const opener = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const focused = document.activeElement as HTMLElement;
    if (open === undefined) {
      if (focused === document.body) opener.current?.focus();
      opener.current = null;
      return;
    }
    list.current!.querySelector('[aria-current]')?.scrollIntoView({ block: 'nearest' });
    if (list.current!.contains(focused)) opener.current = focused;
    if (isCovered && !detail.current!.contains(focused)) detail.current!.focus({ preventScroll: true });
  }, [open, isCovered, list, detail]);
}
