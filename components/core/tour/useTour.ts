import { createContext, type RefObject, useContext, useEffect, useMemo, useRef } from 'react';

/** Place and size in the window, in pixels. */
export type Frame = { x: number; y: number; w: number; h: number };

export type Tour = {
  /** The cards are on the screen. */
  active: boolean;
  start: () => void;
  /** Ends the tour and remembers that this account has seen it. */
  finish: () => void;
  registerTarget: (id: string, ref: RefObject<Element | null>) => void;
  /** Nothing for an element that is not there. */
  measureTarget: (id: string) => Promise<Frame | null>;
  /** What the tour is pointing at. */
  highlightId: string | null;
  setHighlightId: (id: string | null) => void;
  /** For a screen that scrolls itself: its scroll container, null when the screen goes. */
  registerScroller: (scroller: Element | null) => void;
  scrollerRef: RefObject<Element | null>;
};

const nothing = () => {};
export const TourContext = createContext<Tour>({
  active: false,
  start: nothing,
  finish: nothing,
  registerTarget: nothing,
  measureTarget: async () => null,
  highlightId: null,
  setHighlightId: nothing,
  registerScroller: nothing,
  scrollerRef: { current: null },
});

/** The first-run tour of the seafarer's area. */
export const useTour = () => useContext(TourContext);

/** Makes an element known to the tour: `<div {...useTourTarget('tab.bar')}>`. */
export function useTourTarget<Target extends Element>(id: string) {
  const { registerTarget } = useTour();
  const ref = useRef<Target>(null);
  useEffect(() => registerTarget(id, ref), [registerTarget, id]);
  return useMemo(() => ({ ref }), []);
}

export const useTourHighlight = (id: string) => useTour().highlightId === id;
