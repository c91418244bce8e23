import { type ReactNode, type RefObject, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { type Frame, type Tour, TourContext } from './useTour';

type TourProviderProps = {
  uid: string | null;
  /** Lets the tour begin by itself for who has not seen it. */
  enabled: boolean;
  children: ReactNode;
};

const doneKey = (uid: string) => `@keldo_app_tour_done_${uid}`;

function hasSeenTour(uid: string) {
  try {
    return localStorage.getItem(doneKey(uid)) === 'true';
  } catch {
    return true; // it could not be remembered either, and would come back at every visit
  }
}

function frameOf(element: Element | null | undefined): Frame | null {
  if (!element?.isConnected) return null;
  const { x, y, width, height } = element.getBoundingClientRect();
  return width && height ? { x, y, w: width, h: height } : null;
}

export function TourProvider({ uid, enabled, children }: TourProviderProps) {
  const [active, setActive] = useState(false);
  const [highlightId, setHighlightId] = useState<string | null>(null);
  const [targets] = useState(() => new Map<string, RefObject<Element | null>>());
  const scrollerRef = useRef<Element>(null);

  const hasAsked = useRef(false);
  useEffect(() => {
    if (!uid || !enabled || hasAsked.current) return;
    hasAsked.current = true;
    if (!hasSeenTour(uid)) setActive(true);
  }, [uid, enabled]);

  const finish = useCallback(() => {
    setActive(false);
    setHighlightId(null);
    try {
      if (uid) localStorage.setItem(doneKey(uid), 'true');
    } catch {
      // The tour is then offered again.
    }
  }, [uid]);

  const registry = useMemo<Omit<Tour, 'active' | 'finish' | 'highlightId'>>(
    () => ({
      start: () => setActive(true),
      registerTarget: (id, ref) => void targets.set(id, ref),
      measureTarget: async (id) => frameOf(targets.get(id)?.current),
      setHighlightId,
      registerScroller: (scroller) => {
        scrollerRef.current = scroller;
      },
      scrollerRef,
    }),
    [targets],
  );
  const value = useMemo(
    () => ({ ...registry, active, finish, highlightId }),
    [registry, active, finish, highlightId],
  );
  return <TourContext value={value}>{children}</TourContext>;
}
