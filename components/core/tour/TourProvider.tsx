/*
 * Holds the tour's state for the tree below and hands it out through `TourContext`: whether the
 * tour runs, which control is highlighted and where the registered elements are. The account in
 * `uid` decides when a running tour is dropped and under which key its end is remembered.
 */
import { type ReactNode, type RefObject, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { deviceStore } from '@/services/deviceStore';
import { type Frame, type Tour, TourContext } from './useTour';

type TourProviderProps = {
  uid: string | null;
  /** Lets the tour begin by itself for who has not seen it. */
  enabled: boolean;
  children: ReactNode;
};

const doneKey = (uid: string) => `@keldo_app_tour_done_${uid}`;

/** Where it cannot be remembered, the tour would come back at every visit. */
const hasSeenTour = (uid: string) => !deviceStore.isLasting() || deviceStore.read(doneKey(uid)) === 'true';

function frameOf(element: Element | null | undefined): Frame | null {
  if (!element?.isConnected) return null;
  const { x, y, width, height } = element.getBoundingClientRect();
  // An element without area, such as one under `display: none`, counts as absent.
  return width && height ? { x, y, w: width, h: height } : null;
}

export function TourProvider({ uid, enabled, children }: TourProviderProps) {
  const [active, setActive] = useState(false);
  const [highlightId, setHighlightId] = useState<string | null>(null);
  // Keeps refs, not elements, so that measuring finds whatever is mounted at that moment.
  const [targets] = useState(() => new Map<string, RefObject<Element | null>>());
  const scrollerRef = useRef<Element>(null);

  // Who signs out, or is banned, takes the tour along.
  const [owner, setOwner] = useState(uid);
  // Set while rendering, so React starts over before the children are drawn with the former
  // account's tour.
  if (owner !== uid) {
    setOwner(uid);
    setActive(false);
    setHighlightId(null);
  }

  const hasAsked = useRef(false);
  useEffect(() => {
    if (!uid || !enabled || hasAsked.current) return;
    // Not reset when `uid` changes: after 'deniz' has been asked about, 'ada' does not start the
    // tour by itself.
    hasAsked.current = true;
    if (!hasSeenTour(uid)) setActive(true);
  }, [uid, enabled]);

  const finish = useCallback(() => {
    setActive(false);
    setHighlightId(null);
    if (uid) deviceStore.write(doneKey(uid), 'true');
  }, [uid]);

  // Kept apart from the changing values: `registerTarget` stays the same function when `active` or
  // `highlightId` changes, so the effects in `useTourTarget` do not run again.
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
